import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { PATIENCE } from '@/platform/timeLimit';
import { change, type Failure } from '../../api';
import { request } from '../../request';
import { dropAppointment } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { applicationID } from '../applicationID';
import { findChange, type AsShown } from '../findChange';
import { askForAppointments } from '../loadAppointments';
import { initSetAppointments } from './initSetAppointments';

interface CancelAppointment extends AsShown {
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
    const { appointmentID, hospitalID, shown, onChanged, onSuccess, onFailed } = cancel;
    const changed = yield* findChange(shown, { isChange: true, timeLimit: PATIENCE });
    // A visit that has gone may have been cancelled by an earlier try: `change` finds that out.
    if (changed?.now) return onChanged?.(changed.now);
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
        find: () => findCancelled(clientId, appointmentID),
        finalAnswer: clientId ? undefined : 'no',
        isDone: (reply) => reply?.ErrorCode === 200,
      },
    );
    if (failure) return onFailed?.(failure);
    onSuccess();
    yield* put(dropAppointment(appointmentID));
    if (clientId) yield* put(initSetAppointments({ clientId, isQuiet: true }));
  },
);

function* findCancelled(clientId: string | undefined, id: string) {
  // A guest has no list of visits.
  const visits = clientId && (yield* askForAppointments(clientId));
  if (!visits) return 'unknown';
  const isListed = visits.some(({ AppointmentId }) => AppointmentId === id);
  return isListed ? 'not done' : { data: { ErrorCode: 200 } };
}
