import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { change, type Failure } from '../../api';
import { request } from '../../request';
import { dropAppointment } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { applicationID } from '../applicationID';
import { askForAppointments } from '../loadAppointments';
import { initSetAppointments } from './initSetAppointments';

interface CancelAppointment {
  appointmentID: string;
  hospitalID: number | undefined;
  onSuccess: () => void;
  /** The appointment stands; when the failure's status is null, nobody knows whether it does. */
  onFailed?: (failure: Failure) => void;
}

/** Cancels an appointment, and loads anew what is coming up. */
export const initCancelAppointment = request(
  'SCHEDULE_REDUCER/initCancelAppointments',
  function* initCancelAppointmentsApisWorker(cancel: CancelAppointment) {
    const { appointmentID, hospitalID, onSuccess, onFailed } = cancel;
    const { USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
    const clientId = USER_INFO?.ClientGuid;
    const { failure } = yield* change<{ ErrorCode: number } | null>(
      {
        url: API_URLS.CANCEL_APPOINTMENT,
        params: { appointmentID, applicationID, hospitalID, FromApp: true },
        isQuiet: true,
      },
      {
        of: appointmentID,
        isOnce: true,
        // A guest has no list of visits.
        find: clientId ? () => findCancelled(clientId, appointmentID) : undefined,
        isDone: (reply) => reply?.ErrorCode === 200,
      },
    );
    if (failure) return onFailed?.(failure);
    onSuccess();
    yield* put(dropAppointment(appointmentID));
    if (clientId) yield* put(initSetAppointments({ clientId }));
  },
);

function* findCancelled(clientId: string, id: string) {
  const visits = yield* askForAppointments(clientId);
  if (!visits) return 'unknown';
  const isListed = visits.some(({ AppointmentId }) => AppointmentId === id);
  return isListed ? 'not done' : { data: { ErrorCode: 200 } };
}
