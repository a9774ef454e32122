/*
 * Gives the list of permissions with their status, checked on mounting, on each return to the app
 * and when the stored push setting changes. Until the first check is done, the items come as the
 * table has them.
 */
import { useEffect, useState } from 'react';
import { usePushSync } from '@/components/core/usePushSync';
import { DEVICE_PERMISSION_ITEMS } from '@/foundation/tables/devicePermissions';
import { onReturnToApp } from '@/platform/appState';
import { useAppSelector } from '@/store';
import { checkDevicePermission, getPlatformPermissionKey } from './devicePermission';

/** What the app may use of the phone, also after the user has changed it in the phone's settings. */
export function useDevicePermissions() {
  const isPushOn = useAppSelector((state) => state.PERSIST_REDUCER.PUSH_NOTIFICATION_ENABLED);
  const [items, setItems] = useState(DEVICE_PERMISSION_ITEMS);
  usePushSync();

  useEffect(() => {
    // Keeps a check that is still under way at cleanup from overwriting the list with an outdated
    // push setting.
    let isCurrent = true;
    const check = async () => {
      // Waits for all the checks, so the list changes once and keeps the table's order.
      const checked = await Promise.all(
        DEVICE_PERMISSION_ITEMS.map(async (item) => ({
          ...item,
          status: await checkDevicePermission(getPlatformPermissionKey(item.ptype), isPushOn),
        })),
      );
      if (isCurrent) setItems(checked);
    };
    check();
    const stop = onReturnToApp(check);
    return () => {
      isCurrent = false;
      stop();
    };
  }, [isPushOn]);

  return items;
}
