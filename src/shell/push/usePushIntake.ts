import { useEffect } from 'react';
import { platformName } from '@/platform/build';
import { onPushMessage, takeLaunchNotification, type PushMessage } from '@/platform/pushMessages';
import { useAppDispatch } from '@/store';
import { initNotificationMessage } from '@/store/notifications/requests';

/** Takes in the message that opened the app, and those that follow. */
export function usePushIntake() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const takeIn = (message: PushMessage) => {
      dispatch(initNotificationMessage(message, platformName));
    };
    takeLaunchNotification().then(
      (message) => message && takeIn(message),
      () => undefined,
    );
    return onPushMessage(takeIn);
  }, [dispatch]);
}
