import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setUpdateManagementVisit } from '../../scheduling/slice';

interface PickUp {
  appointmentId: string;
  onSuccess?: (reply: unknown) => void;
  /** Gets the refusal or the failure. */
  onUploadFailure?: (reply: unknown) => void;
}

/** Tells the hospital that the client is on the way to fetch the pet. */
export const initUpdateVisitManagement = request(
  'SCHEDULE_REDUCER/initUpdateVisitManagement',
  function* initUpdateVisitManagementStatusWorker(pickUp: PickUp) {
    const { data, failure } = yield* callApi<{ result?: unknown }>({
      url: API_URLS.UPDATE_VISIT_MANAGEMENT_STATUS,
      params: { appointmentId: pickUp.appointmentId },
    });
    if (!data?.result) return pickUp.onUploadFailure?.(failure ?? data);
    yield* put(setUpdateManagementVisit(data));
    pickUp.onSuccess?.(data);
  },
);
