import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { applicationID } from '../applicationID';
import { loadAppointments } from '../loadAppointments';

interface CancelReply {
  /** 200 when the appointment is cancelled. */
  ErrorCode: number;
}

interface CancelAppointment {
  appointmentID: string;
  hospitalID: number | undefined;
  onSuccess: (reply: CancelReply) => void;
  /** The service refused, or did not answer: the appointment stands. */
  onFailed?: () => void;
}

/** Cancels an appointment, and loads anew what is coming up. */
export const initCancelAppointment = request(
  'SCHEDULE_REDUCER/initCancelAppointments',
  function* initCancelAppointmentsApisWorker(cancel: CancelAppointment) {
    const { appointmentID, hospitalID, onSuccess, onFailed } = cancel;
    const { data } = yield* callApi<CancelReply>({
      url: API_URLS.CANCEL_APPOINTMENT,
      params: { appointmentID, applicationID, hospitalID, FromApp: true },
    });
    if (data?.ErrorCode !== 200) return onFailed?.();
    // Whatever becomes of the list, the visit is cancelled.
    onSuccess(data);
    const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
    yield* loadAppointments(signIn?.ClientGuid);
  },
);
