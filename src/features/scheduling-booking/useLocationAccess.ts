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
    return onReturnToApp(async () => {
      if (await isLocationAllowed()) onAllowed();
    });
  }, [isNeeded, isFocused, onAllowed]);

  return async () => {
    if (await isLocationAllowed()) onAllowed();
    else await openPhoneSetting();
  };
}
