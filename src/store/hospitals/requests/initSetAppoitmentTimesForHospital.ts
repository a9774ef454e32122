import { put, select } from 'typed-redux-saga';
import { request } from '../../request';
import { setNearestHospitals, setSelectedHospitals } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { fetchSlots } from '../fetchSlots';
import { withStatus } from '../status';

/**
 * Lists one hospital alone with its free times: that of the appointment being moved, else the client's
 * preferred one, else the one visited last.
 */
export const initSetAppoitmentTimesForHospital = request(
  'SCHEDULE_REDUCER/initSetHospitalTimeSlot',
  function* initGerHospitalTimeSlotsWorker() {
    const { HOME_REDUCER, SCHEDULE_REDUCER } = yield* select((state: RootState) => state);
    const { PreferredHospital, LastVistedHospital } = HOME_REDUCER;
    const moved = SCHEDULE_REDUCER.isReschedule ? SCHEDULE_REDUCER.SELECTED_HOSPITAL : null;
    const hospital =
      moved ?? [PreferredHospital, LastVistedHospital].find((own) => own?.HospitalId);
    if (!hospital) return;

    const card = {
      ...withStatus(hospital),
      NextAvailableDate: '',
      TimeSlotsForHospital: [],
      isSlotLoading: true,
    };
    if (moved) yield* put(setSelectedHospitals(card));
    yield* put(setNearestHospitals({ NEAREST_HOSPITALS: [card] }));
    yield* fetchSlots([card]);
  },
);
