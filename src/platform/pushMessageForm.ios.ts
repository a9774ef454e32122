import type { Notification } from 'expo-notifications';
import type { PushMessage } from './pushMessageForm';

export function toPushMessage(
  { request: { content } }: Notification,
  pressAction: string,
): PushMessage {
  const { title, subtitle, body, data, categoryIdentifier } = content;
  return {
    notification: { title, subtitle, body, data, ios: { categoryId: categoryIdentifier } },
    pressAction: { id: pressAction },
  };
}
