import { useEffect, useEffectEvent } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { checkPermission } from '@/platform/permissions';
import { disablePush, enablePush } from '@/platform/pushMarketing';
import { useAppDispatch } from '@/store';
import { setPushNotificationEnable } from '@/store/app/persistSlice';

/**
 * Keeps push messages as the phone allows them: from when a screen opens, and anew each time the user
 * comes back to the app, as from the phone's settings. `onSynced` learns whether they are allowed.
 */
export function usePushSync(onSynced?: (isAllowed: boolean) => void) {
  const dispatch = useAppDispatch();
  const tell = useEffectEvent((isAllowed: boolean) => onSynced?.(isAllowed));

  useEffect(() => {
    let isOpen = true;
    const sync = async () => {
      const permission = await checkPermission('notifications').catch(() => undefined);
      if (!permission || !isOpen) return;
      const isAllowed = permission === 'granted';
      dispatch(setPushNotificationEnable(isAllowed));
      if (isAllowed) enablePush();
      else disablePush();
      tell(isAllowed);
    };
    sync();
    const stop = onReturnToApp(sync);
    return () => {
      isOpen = false;
      stop();
    };
  }, [dispatch]);
}
