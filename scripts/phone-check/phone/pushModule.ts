import { NativeModule } from './expoObjects';

interface Press {
  notification: { date: number; request: { identifier: string; content: object } };
}

/** Hands over the push messages that a user presses. Only the last one is kept, and all have the same id. */
export class PushModule extends NativeModule {
  private last: Press | null = null;

  /** `launch` is the message that has started the app. */
  constructor(launch?: object) {
    super();
    if (launch) this.press(launch);
  }

  getLastNotificationResponse = () => this.last;

  press(data: object) {
    const date = (this.last?.notification.date ?? 0) + 1;
    const request = { identifier: 'message', content: { title: 'Lorvane', data } };
    this.last = { notification: { date, request } };
    this.emit('onDidReceiveNotificationResponse', this.last);
  }
}
