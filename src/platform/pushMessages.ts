import type { Notification } from 'expo-notifications';
import { subscribeLater } from './lateSubscription';
import { loadNotifications } from './notifications';
import { setPushToken } from './pushMarketing';
import { toPushMessage, type PushMessage } from './pushMessageForm';

export type { PushMessage };

/** Pressed messages that the app has acted on: each comes twice, as an event and as "the last one". */
const handedOut = new Set<string>();

function handOut(pressed: Notification): PushMessage | null {
  // A message that replaces an older one has the same identifier.
  const message = `${pressed.request.identifier} ${pressed.date}`;
  if (handedOut.has(message)) return null;
  handedOut.add(message);
  return toPushMessage(pressed, 'default');
}

/** The notification that opened the app. Handed out once: later it has been acted on. */
export async function takeLaunchNotification(): Promise<PushMessage | null> {
  const response = (await loadNotifications()).getLastNotificationResponse();
  return response && handOut(response.notification);
}

/** Calls back with pressed notifications and with silent ones; returns the way to stop. */
export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  return subscribeLater(async () => {
    const notifications = await loadNotifications();
    const pressed = notifications.addNotificationResponseReceivedListener(({ notification }) => {
      const message = handOut(notification);
      if (message) listener(message);
    });
    const received = notifications.addNotificationReceivedListener((notification) => {
      const { title, body } = notification.request.content;
      if (!title && !body) listener(toPushMessage(notification, 'silent'));
    });
    return () => {
      pressed.remove();
      received.remove();
    };
  });
}

/** Tells the marketing cloud anew where this phone gets its messages; an update may change that. */
export async function renewPushToken(): Promise<void> {
  const { data } = await (await loadNotifications()).getDevicePushTokenAsync();
  setPushToken(String(data));
}
