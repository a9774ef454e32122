import type { Notification } from 'expo-notifications';

/** A message as the push service of the platform delivers it. */
export type PushMessage = Record<string, unknown>;

/** Android's messages are flat. */
export function toPushMessage(
  { request: { content } }: Notification,
  pressAction: string,
): PushMessage {
  const { title, subtitle, body, data } = content;
  return { title, subtitle, alert: body, ...data, pressAction };
}
