import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { isConnected } from '@/platform/networkState';
import { onReconnect } from '@/platform/reconnect';

/**
 * Has the page in front load anew what it shows when the user returns to the app: after hours a visit is
 * over, and what was found there has come.
 */
export function useRefresh(load: () => void) {
  useFocusEffect(
    useCallback(() => {
      // A phone that wakes up may have no connection for a moment.
      let isDue = false;
      const stops = [
        onReturnToApp(async () => {
          isDue = !(await isConnected());
          if (!isDue) load();
        }),
        onReconnect(() => {
          if (isDue) load();
          isDue = false;
        }),
      ];
      return () => stops.forEach((stop) => stop());
    }, [load]),
  );
}
