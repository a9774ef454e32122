import type { PushMessage } from '@/platform/pushMessages';
import type { Notification } from './types';

interface IosMessage {
  notification?: {
    title?: string | null;
    subtitle?: string | null;
    body?: string | null;
    data?: Partial<Notification>;
    ios?: { categoryId?: string | null };
  };
  pressAction?: { id?: string };
}

/** Flattens a push message. Android's are flat already; one of iOS that lacks a part gives nothing. */
export function toNotification(message: PushMessage, platform: string): Notification | undefined {
  if (platform !== 'ios') return { ...message };
  const { notification, pressAction } = message as IosMessage;
  if (!notification || !pressAction) return undefined;
  const { title, subtitle, body, data, ios } = notification;
  return {
    ...data,
    Action: pressAction,
    pressAction: pressAction.id,
    category: ios?.categoryId ?? null,
    alert: body,
    title,
    subtitle,
  };
}
