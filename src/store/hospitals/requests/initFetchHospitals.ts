import { put, select } from 'typed-redux-saga';
import { request } from '../../request';
import { setIsLoading, setNearestHospitals } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import { reorderSlots } from '../fetchSlots';
import { NEW_SEARCH, searchHospitals } from '../searchHospitals';
import type { HospitalRecord } from '../types';
import { withoutSlots } from '../withoutSlots';

export interface HospitalSearch {
  /** "WhenandWhere" gets the hospitals' free times too. */
  screenName: 'WhenandWhere' | 'FindNearByLocation';
  /** Passed on to the service. */
  filter: boolean;
}

interface NewSearch extends HospitalSearch {
  /** The list is there, maybe empty; times follow. Without this callback an empty list isn't stored. */
  onSuccess?: () => void;
  onFailed?: () => void;
  /** Loaded ahead: no page waits for them, and the user hears of no failure. */
  isQuiet?: boolean;
}

/** Another day was selected: its times come first. Only times that could not be loaded are asked for. */
interface NewOrder {
  fetchSlotsAlone: true;
}

/** Begins a list with the hospitals nearest to the chosen place, or puts the days of the held list in order. */
export const initFetchHospitals = request(
  NEW_SEARCH,
  function* initFetchNearestHospitalApisWorker(search: NewSearch | NewOrder) {
    if ('fetchSlotsAlone' in search) return yield* reorderSlots();
    const { screenName, onSuccess, onFailed } = search;

    yield* put(setIsLoading(true));
    const { hospitals, isDropped } = yield* searchHospitals(1, search);
    if (isDropped) return;
    if (!hospitals) {
      yield* put(setNearestHospitals({ NEAREST_HOSPITALS: [] }));
      return onFailed?.();
    }
    if (hospitals.length === 0 && !onSuccess) return yield* put(setIsLoading(false));
    const isForVisit = screenName === 'WhenandWhere';
    const { VISIT_HOSPITAL } = yield* select(schedule);
    const NEAREST_HOSPITALS = isForVisit ? putFirst(VISIT_HOSPITAL, hospitals) : hospitals;
    yield* put(setNearestHospitals({ NEAREST_HOSPITALS }));
    onSuccess?.();
    if (isForVisit) {
      yield* put({ type: NEW_SEARCH, payload: { fetchSlotsAlone: true } satisfies NewOrder });
    }
  },
);

/** The hospital that the user has chosen before stands first, however far it is. */
function putFirst(chosen: HospitalRecord | null, found: HospitalRecord[]) {
  if (!chosen) return found;
  const isChosen = ({ HospitalId }: HospitalRecord) => HospitalId === chosen.HospitalId;
  return [found.find(isChosen) ?? withoutSlots(chosen), ...found.filter((each) => !isChosen(each))];
}
