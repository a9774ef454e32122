import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';

interface AppointmentTime {
  appointmentId: string;
  /** Gets the start as an ISO text, or nothing when the client has no such appointment. */
  onSuccess: (appointmentTimeUTC?: string) => void;
  onFailed?: () => void;
  /** Nobody waits for the answer, or the caller tells of a failure. */
  isQuiet?: boolean;
}

/** Asks when an appointment begins of which only the id is known. */
export const initGetAppointmentTimeByAppointmentID = request(
  'MYSCHEDULE_REDUCER/getAppointmentTimeByAppointmentId',
  function* initGetAppointmentTimeByAppointmentIDWorker(asked: AppointmentTime) {
    const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
    const { data } = yield* callApi<{
      result: { appointmentID: string; appointmentTimeUTC: string }[];
    }>({
      url: API_URLS.GET_APPOINTMENT_BY_APPOINTMENTID,
      params: { clientID: signIn?.ClientGuid },
    });
    if (!Array.isArray(data?.result)) return asked.onFailed?.();
    // The service writes ids in lower case.
    const id = asked.appointmentId.toLowerCase();
    const found = data.result.find(({ appointmentID }) => appointmentID === id);
    asked.onSuccess(found?.appointmentTimeUTC);
  },
);
