import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { isLocationAllowed, openPhoneSetting } from '@/foundation/device/locationPermission';
import { onReturnToApp } from '@/platform/appState';

/**
 * What "Enable location services" does. `onAllowed`, which must stay the same function, is called
 * once the app may know where the device is, also when the user comes back from the settings.
 */
export function useLocationAccess(isNeeded: boolean, onAllowed: () => void) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isNeeded || !isFocused) return;
    let wasAllowed = isLocationAllowed();
    return onReturnToApp(async () => {
      const before = wasAllowed;
      wasAllowed = isLocationAllowed();
      // Who comes back from a call to a hospital finds the list and its day as they were.
      if (!(await before) && (await wasAllowed)) onAllowed();
    });
  }, [isNeeded, isFocused, onAllowed]);

  return async () => {
    if (await isLocationAllowed()) onAllowed();
    else await openPhoneSetting();
  };
}
