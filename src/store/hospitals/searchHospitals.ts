import type { Action } from '@reduxjs/toolkit';
import { call, race, select, take } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { getPosition } from '@/platform/location';
import { withTimeLimit } from '@/platform/timeLimit';
import { callApi } from '../api';
import { setNearestHospitals } from '../scheduling/slice';
import { schedule } from '../scheduling/state';
import type { RootState } from '../slices';
import { withStatus } from './status';
import type { HospitalRecord } from './types';

export const PAGE_LENGTH = 6;

/** The action that begins a new search, unless it only asks for another order. */
export const NEW_SEARCH = 'SCHEDULE_REDUCER/initFetchHospitals';

function isNewerList(action: Action & { payload?: { fetchSlotsAlone?: boolean } }) {
  return action.type === NEW_SEARCH
    ? !action.payload?.fetchSlotsAlone
    : setNearestHospitals.match(action);
}

/**
 * One page of the hospitals around the chosen place; none when the search failed. A newer list
 * overtakes the search: what it finds then must not be stored.
 */
export function* searchHospitals(page: number, filter: boolean) {
  const { found, newer } = yield* race({
    found: call(findHospitals, page, filter),
    newer: take(isNewerList),
  });
  return { hospitals: found, isOvertaken: newer !== undefined };
}

function* findHospitals(Page: number, Filter: boolean) {
  const { CURRENT_LOCATION } = yield* select(schedule);
  const isLocated = yield* select((state: RootState) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const device = isLocated ? yield* call(findDevice) : NOWHERE;
  const { data } = yield* callApi<{ hospitalData?: HospitalRecord[] }>({
    url: API_URLS.GET_HOSPITAL_FOR_MOBILE,
    // A missing position refuses the request.
    params: {
      latitude: CURRENT_LOCATION?.Latitude,
      longitude: CURRENT_LOCATION?.Longitude,
      deviceLatitude: device.latitude,
      devicelongitude: device.longitude,
      CountPerPage: PAGE_LENGTH,
      Page,
      Filter,
    },
  });
  const page = data?.hospitalData;
  return Array.isArray(page) ? page.slice(0, PAGE_LENGTH).map(withStatus) : undefined;
}

const NOWHERE = { latitude: 0, longitude: 0 };

/** It only adds distances: the hospitals don't wait for a phone that takes long to find itself. */
const findDevice = () => withTimeLimit(getPosition(), 2_000, 'Slow').catch(() => NOWHERE);
