import { asking } from '../../api';
import { request } from '../../request';
import { loadAppointments } from '../loadAppointments';

interface Appointments {
  clientId: string | undefined;
  /** The details are there too, or could not be had. */
  onSuccess?: () => void;
  onFailure?: () => void;
  /** No page waits for the appointments: the user hears of no failure, and details that are known stay as they are. */
  isQuiet?: boolean;
}

/** Loads the client's appointments that are coming up. */
export const initSetAppointments = request(
  'SCHEDULE_REDUCER/initSetAppointments',
  function* initGetAppointmentsApisWorker({ clientId, onSuccess, onFailure }: Appointments) {
    const { isQuiet } = yield* asking();
    // Each visit's details are a request of their own: only for a page that waits for them all are asked for anew.
    const isLoaded = yield* loadAppointments(clientId, isQuiet ? 'new' : 'all');
    (isLoaded ? onSuccess : onFailure)?.();
  },
);
