import { createAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { IS_NON_PROD_RELEASE } from '@/platform/build';
import type { PushMessage } from '@/platform/pushMessages';
import { setNotification } from '../../app/appSlice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setPushNotifications } from '../slice';
import { toNotification } from '../toNotification';

interface NotificationMessage {
  message: PushMessage;
  /** "ios" or "android". */
  platform: string;
  /** Whose it is when nobody is signed in any more. */
  clientId?: string;
}

/** Hands a push message to whoever routes it; testers find it in their log, too. */
export const initNotificationMessage = request(
  createAction(
    'APP_REDUCER/INIT_NOTIFICATION_MESSAGE',
    (message: PushMessage, platform: string, clientId?: string) => ({
      payload: { message, platform, clientId },
    }),
  ),
  function* initNotificationMessageWorker({ message, platform, clientId }: NotificationMessage) {
    const parsed = toNotification(message, platform);
    if (!parsed) return;
    if (IS_NON_PROD_RELEASE) {
      yield* put(setPushNotifications([{ raw: { ...message }, parsed }]));
    }
    const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
    yield* put(setNotification({ ...parsed, clientId: signIn?.ClientGuid ?? clientId }));
  },
  { latestOnly: true },
);
