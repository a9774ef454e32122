import { createAction } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import type { PushMessage } from '@/platform/pushMessages';
import { setNotification } from '../../app/appSlice';
import { request } from '../../request';
import { setPushNotifications } from '../slice';
import { toNotification } from '../toNotification';

interface NotificationMessage {
  message: PushMessage;
  /** "ios" or "android". */
  platform: string;
}

/** Logs a push message and hands it to whoever routes it. */
export const initNotificationMessage = request(
  createAction(
    'APP_REDUCER/INIT_NOTIFICATION_MESSAGE',
    (message: PushMessage, platform: string) => ({ payload: { message, platform } }),
  ),
  function* initNotificationMessageWorker({ message, platform }: NotificationMessage) {
    const parsed = toNotification(message, platform);
    if (!parsed) return;
    yield* put(setPushNotifications([{ raw: { ...message }, parsed }]));
    yield* put(setNotification(parsed));
  },
  { latestOnly: true },
);
