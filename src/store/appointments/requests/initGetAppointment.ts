import { select } from 'typed-redux-saga';
import { request } from '../../request';
import { schedule } from '../../scheduling/state';
import { loadDetails } from '../loadDetails';

interface HeldAppointments {
  onSuccess?: () => void;
  /** The details of at least one appointment did not come. */
  onAppointmentFailed?: () => void;
}

/** Loads the details of the held appointments anew. */
export const initGetAppointment = request(
  'SCHEDULE_REDUCER/initGetAppointment',
  function* initGetAppointmentWorker({ onSuccess, onAppointmentFailed }: HeldAppointments) {
    const { APPOINTMENTS } = yield* select(schedule);
    const isComplete = yield* loadDetails(APPOINTMENTS ?? []);
    (isComplete ? onSuccess : onAppointmentFailed)?.();
  },
);
