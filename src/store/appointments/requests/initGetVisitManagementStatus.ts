import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { setGetManagementVisitHome } from '../../home/slice';
import { request } from '../../request';
import { setGetManagementVisit } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import type { VisitManagementStatus } from '../types';

interface VisitStatus {
  appointmentId: string;
  /**
   * Only updates the visit that is shown: what is known stays while the hospital tells nothing, and so does
   * another visit that a message has opened meanwhile.
   */
  followsShown?: boolean;
  /** Gets null when the service knows nothing of the visit. */
  onSuccess?: (status: VisitManagementStatus | null) => void;
  onFailed?: (failure: Failure) => void;
}

/** Asks where the pet is during its visit. Who asks tells of a failure, or keeps what is known. */
export const initGetVisitManagementStatus = request(
  'SCHEDULE_REDUCER/initGetVisitManagementStatus',
  function* initGetVisitManagementStatusWorker({
    appointmentId,
    followsShown,
    onSuccess,
    onFailed,
  }: VisitStatus) {
    const { data, failure = {} } = yield* callApi<{ result: VisitManagementStatus | null }>({
      url: API_URLS.GET_VISIT_MANAGEMENT_STATUS,
      params: { appointmentId },
      isQuiet: true,
    });
    if (!data) return onFailed?.(failure);
    const shown = yield* select(
      ({ HOME_REDUCER }: RootState) => HOME_REDUCER.getManagementVisitHome?.appointmentID,
    );
    if (!followsShown || (data.result && (!shown || String(shown) === appointmentId))) {
      yield* put(setGetManagementVisit(data.result));
      yield* put(setGetManagementVisitHome(data.result));
    }
    onSuccess?.(data.result);
  },
);
