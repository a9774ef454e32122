import type { PushMessage } from './pushMessageForm';

/** No push service reaches a page: messages come from the test hooks. */
const listeners = new Set<(message: PushMessage) => void>();

/** Messages that came before the app listens, like the one that opens it on a phone. */
const early: PushMessage[] = [];

export function deliver(message: PushMessage) {
  if (listeners.size === 0) early.push(message);
  listeners.forEach((listener) => listener(message));
}

export const takeLaunchNotification = async () => early.shift() ?? null;

export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  listeners.add(listener);
  early.splice(0).forEach((message) => listener(message));
  return () => void listeners.delete(listener);
}

export const renewPushToken = async () => undefined;
