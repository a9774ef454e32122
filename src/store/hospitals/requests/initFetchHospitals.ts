import { put } from 'typed-redux-saga';
import { request } from '../../request';
import { setIsLoading, setNearestHospitals } from '../../scheduling/slice';
import { fetchSlots, reorderSlots } from '../fetchSlots';
import { NEW_SEARCH, searchHospitals } from '../searchHospitals';

export interface HospitalSearch {
  /** "WhenandWhere" gets the hospitals' free times too. */
  screenName: 'WhenandWhere' | 'FindNearByLocation';
  /** Passed on to the service. */
  filter: boolean;
}

interface NewSearch extends HospitalSearch {
  /** Not for "WhenandWhere", which follows the store. */
  onSuccess?: () => void;
  /** Nothing was found, or the search failed. Without it, finding nothing leaves the held list. */
  onFailed?: () => void;
}

/** Another day was selected: its times come first. Only what could not be loaded is asked for. */
interface NewOrder {
  fetchSlotsAlone: true;
}

/** Begins a list with the hospitals nearest to the chosen place, or puts the held one's days in order. */
export const initFetchHospitals = request(
  NEW_SEARCH,
  function* initFetchNearestHospitalApisWorker(search: NewSearch | NewOrder) {
    if ('fetchSlotsAlone' in search) return yield* reorderSlots();
    const { screenName, filter, onSuccess, onFailed } = search;

    yield* put(setIsLoading(true));
    const { hospitals, isOvertaken } = yield* searchHospitals(1, filter);
    if (isOvertaken) return;
    if (!hospitals) {
      yield* put(setNearestHospitals({ NEAREST_HOSPITALS: [] }));
      return onFailed?.();
    }
    if (screenName === 'WhenandWhere') {
      const NEAREST_HOSPITALS = hospitals.map((found) => ({ ...found, isSlotLoading: true }));
      yield* put(setNearestHospitals({ NEAREST_HOSPITALS }));
      return yield* fetchSlots(NEAREST_HOSPITALS);
    }
    if (hospitals.length === 0 && !onFailed) return yield* put(setIsLoading(false));
    yield* put(setNearestHospitals({ NEAREST_HOSPITALS: hospitals }));
    (hospitals.length > 0 ? onSuccess : onFailed)?.();
  },
);
