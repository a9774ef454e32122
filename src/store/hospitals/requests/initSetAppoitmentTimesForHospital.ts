import { put, select } from 'typed-redux-saga';
import { request } from '../../request';
import { setNearestHospitals } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { fetchSlots } from '../fetchSlots';
import { withoutSlots } from '../withoutSlots';

/**
 * Lists one hospital alone with its free times: that of the visit, else the client's preferred one, else
 * the one visited last.
 */
export const initSetAppoitmentTimesForHospital = request(
  'SCHEDULE_REDUCER/initSetHospitalTimeSlot',
  function* initGerHospitalTimeSlotsWorker() {
    const { HOME_REDUCER, SCHEDULE_REDUCER } = yield* select((state: RootState) => state);
    const { PreferredHospital, LastVistedHospital } = HOME_REDUCER;
    const known = [SCHEDULE_REDUCER.VISIT_HOSPITAL, PreferredHospital, LastVistedHospital];
    const hospital = known.find((each) => each?.HospitalId);
    if (!hospital) return;

    const card = { ...withoutSlots(hospital), isSlotLoading: true };
    yield* put(setNearestHospitals({ NEAREST_HOSPITALS: [card] }));
    yield* fetchSlots([card]);
  },
);
