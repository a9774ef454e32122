/*
 * Searches one further page, appends it to the held list and, for a booking, loads the times of
 * just the added hospitals. A page that fails leaves the list as it was.
 */
import { put } from 'typed-redux-saga';
import { request } from '../../request';
import { addNearestHospitals, setViewMoreLoading } from '../../scheduling/slice';
import { fetchSlots } from '../fetchSlots';
import { searchHospitals } from '../searchHospitals';
import type { HospitalSearch } from './initFetchHospitals';

interface NextPage extends HospitalSearch {
  /** From 2 on. */
  page: number;
}

/** Appends the next page of the hospital search. */
export const initFetchViewMoreHospitals = request(
  'SCHEDULE_REDUCER/initFetchMoreHospitals',
  function* initFetchMoreNearestHospitalApisWorker({ page, ...search }: NextPage) {
    yield* put(setViewMoreLoading(true));
    const { hospitals } = yield* searchHospitals(page, search);
    yield* put(setViewMoreLoading(false));
    if (!hospitals) return;

    const isSlotLoading = search.screenName === 'WhenandWhere';
    // Marked before they are stored: fetchSlots reads these marks in the store, and an earlier
    // page's fetch would otherwise report that all times are there.
    const more = hospitals.map((found) => ({ ...found, isSlotLoading }));
    yield* put(addNearestHospitals(more));
    if (isSlotLoading) yield* fetchSlots(more);
  },
);
