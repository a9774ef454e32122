import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setAppointmentHistory } from '../../scheduling/slice';
import type { AppointmentYear } from '../types';

interface AppointmentHistory {
  clientId: string | undefined;
  userMembershipId: string | undefined;
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Loads the client's past appointments, year by year. */
export const initGetAppointmentHistory = request(
  'SCHEDULE_REDUCER/initGetAppointmentHistory',
  function* initGetAppointmentHistoryWorker(history: AppointmentHistory) {
    const { data } = yield* callApi<AppointmentYear[]>({
      url: API_URLS.GET_APPOINTMENT_HISTORY,
      params: { clientId: history.clientId, membershipId: history.userMembershipId },
    });
    if (!Array.isArray(data)) return history.onFailure?.();
    // A year without visits has nothing to open.
    yield* put(setAppointmentHistory(data.filter(({ Appointments }) => Appointments?.length)));
    history.onSuccess?.();
  },
);
