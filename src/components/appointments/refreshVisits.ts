import { store } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/** Loads a client's visits anew where no page waits for them: the user hears of no failure. */
export function refreshVisits() {
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  if (USER_INFO)
    store.dispatch(initSetAppointments({ clientId: USER_INFO.ClientGuid, isQuiet: true }));
}
