import { setContext } from 'typed-redux-saga';
import { isUnasked } from '../../refresh';
import { request } from '../../request';
import { loadAppointments } from '../loadAppointments';

interface Appointments {
  clientId: string | undefined;
  /** The details are there too, or could not be had. */
  onSuccess?: () => void;
  /** Left out where no page waits for the appointments: then the user hears of no failure. */
  onFailure?: () => void;
}

/** Loads the client's appointments that are coming up. */
export const initSetAppointments = request(
  'SCHEDULE_REDUCER/initSetAppointments',
  function* initGetAppointmentsApisWorker({ clientId, onSuccess, onFailure }: Appointments) {
    // Each visit's details are a request of their own: only for a page that waits for them all are asked for anew.
    const details = onSuccess && !isUnasked() ? 'all' : 'new';
    if (!onFailure) yield* setContext({ asking: { isQuiet: true } });
    const isLoaded = yield* loadAppointments(clientId, details);
    (isLoaded ? onSuccess : onFailure)?.();
  },
);
