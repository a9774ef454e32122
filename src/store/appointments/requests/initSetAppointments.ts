import { request } from '../../request';
import { loadAppointments } from '../loadAppointments';

interface Appointments {
  clientId: string | undefined;
  /** The details are there too, or could not be had. */
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Loads the client's appointments that are coming up. */
export const initSetAppointments = request(
  'SCHEDULE_REDUCER/initSetAppointments',
  function* initGetAppointmentsApisWorker({ clientId, onSuccess, onFailure }: Appointments) {
    const isLoaded = yield* loadAppointments(clientId);
    (isLoaded ? onSuccess : onFailure)?.();
  },
);
