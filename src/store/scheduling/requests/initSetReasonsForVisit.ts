import { put } from 'typed-redux-saga';
import { sortedData } from '@/foundation/rules/reasons';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setAllReasonsForVisit, setFilteredReasonsForVisit } from '../slice';
import type { ScheduleState } from '../state';
import type { VisitReason } from '../types';

interface ReasonsForVisit {
  /** As the screen knows it: its visit type decides which reasons are offered. */
  SCHEDULE_REDUCER: Pick<ScheduleState, 'VISIT_TYPE'>;
  onSuccess?: () => void;
  onFailure?: () => void;
  /** Loaded ahead: no page waits for them, and the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the reasons for a visit, and picks those of the chosen visit type. */
export const initSetReasonsForVisit = request(
  'SCHEDULE_REDUCER/initSetReasonsforvisit',
  function* initGetReasonsForVisitApisWorker({
    SCHEDULE_REDUCER,
    onSuccess,
    onFailure,
  }: ReasonsForVisit) {
    const { data } = yield* callApi<VisitReason[]>({ url: API_URLS.GET_VISIT_REASONS });
    if (!Array.isArray(data)) return onFailure?.();
    yield* put(setAllReasonsForVisit(data));
    const visitType = SCHEDULE_REDUCER.VISIT_TYPE?.AppointmentTypeId ?? -1;
    yield* put(setFilteredReasonsForVisit(sortedData(data, visitType)));
    onSuccess?.();
  },
);
