import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setVisitTypes } from '../slice';
import type { VisitTypeRecord } from '../types';

interface VisitTypes {
  /** Guests see the types in the order of their keys. */
  isUserLoggedIn: boolean;
  /** Loaded ahead: no page waits for them, and the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the types of visit. */
export const initSetVisitTypes = request(
  'SCHEDULE_REDUCER/initSetVisitTypes',
  function* initFetchVisitTypesWorker({ isUserLoggedIn }: VisitTypes) {
    const { data } = yield* callApi<VisitTypeRecord[]>({ url: API_URLS.GET_VISIT_TYPES });
    if (!Array.isArray(data)) return;
    const VISIT_TYPES = isUserLoggedIn ? data : [...data].sort((a, b) => a.Key - b.Key);
    yield* put(setVisitTypes({ VISIT_TYPES }));
  },
);
