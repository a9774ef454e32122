import { setContext } from 'typed-redux-saga';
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
    if (!onFailure) yield* setContext({ asking: { isQuiet: true } });
    const isLoaded = yield* loadAppointments(clientId);
    (isLoaded ? onSuccess : onFailure)?.();
  },
);
