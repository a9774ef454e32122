import { useEffect } from 'react';
import { onReturnToApp } from '@/platform/appState';
import { store } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/** After hours in the background visits are over, or were moved by their hospital: whatever page shows them. */
export function useVisitRefresh() {
  useEffect(
    () =>
      onReturnToApp(() => {
        const { IS_AUTHORIZED, USER_INFO } = store.getState().PERSIST_REDUCER;
        if (IS_AUTHORIZED) store.dispatch(initSetAppointments({ clientId: USER_INFO?.ClientGuid }));
      }),
    [],
  );
}
