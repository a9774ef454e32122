import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { isConnected } from '@/platform/networkState';
import { onReconnect } from '@/platform/reconnect';
import { store } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/**
 * Has the page in front load its visits anew when the user returns to the app: after hours they are
 * over, or were moved by their hospital.
 */
export function useVisitRefresh(load = loadVisits) {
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

function loadVisits() {
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  store.dispatch(initSetAppointments({ clientId: USER_INFO?.ClientGuid }));
}
