import { put } from 'typed-redux-saga';
import { request } from '../../request';
import { setNewAppointmentDetails } from '../../scheduling/slice';

interface ClearAppointments {
  onSuccess?: () => void;
}

/** Forgets the held appointments, so that the list is loaded anew. */
export const initClearAppointments = request(
  'SCHEDULE_REDUCER/initClearAppointments',
  function* initClearNewAppointmentsWorker({ onSuccess }: ClearAppointments) {
    yield* put(setNewAppointmentDetails({ appointments: null }));
    onSuccess?.();
  },
);
