import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';
import { dropAppointment } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { applicationID } from '../applicationID';
import { askForAppointments, loadAppointments } from '../loadAppointments';
import type { UpcomingAppointment } from '../types';

interface CancelAppointment {
  appointmentID: string;
  hospitalID: number | undefined;
  onSuccess: () => void;
  /** Refused: the appointment stands. With a failure whose status is null, nobody knows. */
  onFailed?: (failure?: Failure) => void;
}

/** Cancels an appointment, and loads anew what is coming up. */
export const initCancelAppointment = request(
  'SCHEDULE_REDUCER/initCancelAppointments',
  function* initCancelAppointmentsApisWorker(cancel: CancelAppointment) {
    const { appointmentID, hospitalID, onSuccess, onFailed } = cancel;
    const { data, failure } = yield* callApi<{ ErrorCode: number } | null>({
      url: API_URLS.CANCEL_APPOINTMENT,
      params: { appointmentID, applicationID, hospitalID, FromApp: true },
    });
    if (failure) return onFailed?.(failure);
    if (data?.ErrorCode !== 200 && !(yield* isGone(appointmentID))) return onFailed?.();
    // Whatever becomes of the list, the visit is cancelled.
    onSuccess();
    yield* put(dropAppointment(appointmentID));
    yield* loadAppointments(yield* select(clientInFront));
  },
);

/** The answer to an earlier try may have been lost: then this one is refused, for the visit is cancelled. */
function* isGone(id: string) {
  const isListed = (list: UpcomingAppointment[] | null | undefined) =>
    list?.some(({ AppointmentId }) => AppointmentId === id);
  const known = yield* select((state: RootState) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  if (!isListed(known)) return false;
  return isListed(yield* askForAppointments(yield* select(clientInFront))) === false;
}

const clientInFront = (state: RootState) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid;
