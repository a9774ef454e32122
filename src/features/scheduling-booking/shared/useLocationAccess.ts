import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { isLocationAllowed, openPhoneSetting } from '@/foundation/device/locationPermission';
import { onReturnToApp } from '@/platform/appState';
import { store } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';

/**
 * What "Enable location services" does. Once the app may know where the device is, `search` lists the
 * hospitals around it, also when the user comes back from the settings; it must stay the same function.
 * Without it, such as beside a searched place, the list stays as it is.
 */
export function useLocationAccess(search: (() => void) | undefined) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!search || !isFocused) return;
    let wasAllowed = isLocationAllowed();
    return onReturnToApp(async () => {
      const before = wasAllowed;
      wasAllowed = isLocationAllowed();
      // Who comes back from a call to a hospital finds the list and its day as they were.
      if (!(await before) && (await wasAllowed)) search();
    });
  }, [isFocused, search]);

  return async () => {
    if (!(await isLocationAllowed())) await openPhoneSetting();
    else if (search) search();
    else store.dispatch(setDeviceLocationStatus(true));
  };
}
