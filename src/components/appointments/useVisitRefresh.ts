import { useRefresh } from '@/components/core/useRefresh';
import { store } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/** Keeps the client's visits up to date on a page that shows some of them. */
export const useVisitRefresh = () => useRefresh(loadVisits);

function loadVisits() {
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  store.dispatch(initSetAppointments({ clientId: USER_INFO?.ClientGuid }));
}
