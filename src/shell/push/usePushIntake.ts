import { useEffect } from 'react';
import { platformName } from '@/platform/build';
import { onPushMessage, takeLaunchNotification, type PushMessage } from '@/platform/pushMessages';
import { persistor, useAppDispatch } from '@/store';
import { initNotificationMessage } from '@/store/notifications/requests';

/** Takes in the message that opened the app, and those that follow. */
export function usePushIntake() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const takeIn = (message: PushMessage, clientId?: string) => {
      dispatch(initNotificationMessage(message, platformName, clientId));
    };
    takeLaunchNotification().then(
      // The services may have ended the sign-in that the app has started with.
      async (message) => message && takeIn(message, await persistor.restored),
      () => undefined,
    );
    return onPushMessage((message) => takeIn(message));
  }, [dispatch]);
}
