import type { PushMessage } from './pushMessageForm';

/** No push service reaches a page: messages come from the test hooks. */
const listeners = new Set<(message: PushMessage) => void>();

export const deliver = (message: PushMessage) => listeners.forEach((listener) => listener(message));

export const takeLaunchNotification = async () => null;

export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const renewPushToken = async () => undefined;
