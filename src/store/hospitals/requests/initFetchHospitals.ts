import { put } from 'typed-redux-saga';
import { request } from '../../request';
import { setIsLoading, setNearestHospitals } from '../../scheduling/slice';
import { reorderSlots } from '../fetchSlots';
import { NEW_SEARCH, searchHospitals } from '../searchHospitals';

export interface HospitalSearch {
  /** "WhenandWhere" gets the hospitals' free times too. */
  screenName: 'WhenandWhere' | 'FindNearByLocation';
  /** Passed on to the service. */
  filter: boolean;
}

interface NewSearch extends HospitalSearch {
  /** The list is there, empty or not; times follow. Without it, finding nothing leaves the held list. */
  onSuccess?: () => void;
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
    if (hospitals.length === 0 && !onSuccess) return yield* put(setIsLoading(false));
    yield* put(setNearestHospitals({ NEAREST_HOSPITALS: hospitals }));
    onSuccess?.();
    if (screenName === 'WhenandWhere') {
      yield* put({ type: NEW_SEARCH, payload: { fetchSlotsAlone: true } satisfies NewOrder });
    }
  },
);
