import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change } from '../../api';
import { request } from '../../request';
import { setUpdateManagementVisit } from '../../scheduling/slice';
import type { VisitManagementStatus } from '../types';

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
    const { appointmentId } = pickUp;
    const { data, failure } = yield* change<{ result?: unknown }>(
      {
        url: API_URLS.UPDATE_VISIT_MANAGEMENT_STATUS,
        params: { appointmentId },
        isQuiet: true,
      },
      {
        of: appointmentId,
        find: () => findClosed(appointmentId),
        isDone: (reply) => !!reply?.result,
      },
    );
    if (failure) return pickUp.onUploadFailure?.(failure);
    yield* put(setUpdateManagementVisit(data));
    pickUp.onSuccess?.(data);
  },
);

const CLOSED = 4;

function* findClosed(appointmentId: string) {
  const { data } = yield* callApi<{ result: VisitManagementStatus | null }>({
    url: API_URLS.GET_VISIT_MANAGEMENT_STATUS,
    params: { appointmentId },
  });
  if (!data) return 'unknown';
  const isClosed = data.result?.visualManagementStatusCode === CLOSED;
  return isClosed ? { data: { result: true } } : 'not done';
}
