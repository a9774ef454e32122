import { NativeModule } from './expoObjects';

/** Hands over the push messages that a user presses. */
export class PushModule extends NativeModule {
  private count = 0;

  /** What a press on an old message has started is over. */
  getLastNotificationResponse = () => null;

  press(data: object) {
    const request = { identifier: `message-${++this.count}`, content: { title: 'Lorvane', data } };
    this.emit('onDidReceiveNotificationResponse', { notification: { date: this.count, request } });
  }
}
