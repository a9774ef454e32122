import type { Action } from '@reduxjs/toolkit';
import { call, race, select, take } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../api';
import { leaveHospitals, setNearestHospitals } from '../scheduling/slice';
import { schedule } from '../scheduling/state';
import { devicePosition } from './devicePosition';
import type { HospitalSearch } from './requests/initFetchHospitals';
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
 * One page of the hospitals around the chosen place; none when the search failed. It ends without a result
 * when a newer list overtakes it, or when nobody waits for a booking's hospitals any more.
 */
export function* searchHospitals(page: number, search: HospitalSearch) {
  const isForBooking = search.screenName === 'WhenandWhere';
  const end = yield* race({
    found: call(findHospitals, page, search),
    newer: take(isNewerList),
    left: take((action: Action) => isForBooking && leaveHospitals.match(action)),
  });
  return { hospitals: end.found, isDropped: !('found' in end) };
}

function* findHospitals(Page: number, { screenName, filter: Filter }: HospitalSearch) {
  const { CURRENT_LOCATION, VISIT_PLACE } = yield* select(schedule);
  const place = screenName === 'WhenandWhere' ? VISIT_PLACE : CURRENT_LOCATION;
  const device = yield* devicePosition();
  const { data } = yield* callApi<{ hospitalData?: HospitalRecord[] | null }>({
    url: API_URLS.GET_HOSPITAL_FOR_MOBILE,
    // Without a position the request isn't sent.
    params: {
      latitude: place?.Latitude,
      longitude: place?.Longitude,
      ...device,
      CountPerPage: PAGE_LENGTH,
      Page,
      Filter,
    },
  });
  // Where nothing is found, the list may be null.
  const page = data?.hospitalData === null ? [] : data?.hospitalData;
  // An empty entry must not hide the other hospitals from somebody who looks for a vet.
  return Array.isArray(page)
    ? page.slice(0, PAGE_LENGTH).filter(Boolean).map(withStatus)
    : undefined;
}
