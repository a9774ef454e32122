import { all, call, put, race, select, take } from 'typed-redux-saga';
import { formatDate } from '@/foundation/rules/dates';
import { areSlotsOld } from '@/foundation/rules/slots';
import {
  leaveHospitals,
  setFetchTwoMonthData,
  setNearestHospitals,
  updateHospitals,
} from '../scheduling/slice';
import { schedule } from '../scheduling/state';
import { askForSlots } from './askForSlots';
import { reportSlots } from './reportSlots';
import { slotFields } from './slotFields';
import type { HospitalRecord } from './types';
import { withoutSlots } from './withoutSlots';

/**
 * Asks for the free times of listed hospitals, all at once, and stores each answer as it comes. Ends
 * when a new list begins, or the user has gone on.
 */
export function* fetchSlots(hospitals: HospitalRecord[]) {
  yield* put(setFetchTwoMonthData(false));
  const { answered } = yield* race({
    answered: all(hospitals.map((hospital) => call(fetchHospitalSlots, hospital))),
    newList: take(setNearestHospitals),
    left: take(leaveHospitals),
  });
  if (!answered) return;
  const { NEAREST_HOSPITALS } = yield* select(schedule);
  yield* put(setFetchTwoMonthData(!NEAREST_HOSPITALS.some(({ isSlotLoading }) => isSlotLoading)));
}

function* fetchHospitalSlots({ HospitalId }: HospitalRecord) {
  const { PetItem } = yield* select(schedule);
  const SlotsLoadedAt = formatDate(new Date(), 'timestamp');
  const days = yield* askForSlots(HospitalId, PetItem);
  if (!days) return yield* put(updateHospitals([{ HospitalId, isSlotLoading: false }]));

  // The user may have chosen another day meanwhile.
  const { SELECTED_APPOINTMENT_DATE: date } = yield* select(schedule);
  const fields = slotFields(days, date);
  yield* put(updateHospitals([{ HospitalId, ...fields, SlotsLoadedAt }]));
  yield* reportSlots(fields.SortedSlots.length > 0, date, fields.NextAvailableDate);
}

/**
 * Brings the selected day to the front at every hospital whose times are known, and asks the others
 * again. Times that were loaded long ago don't count.
 */
export function* reorderSlots() {
  const { NEAREST_HOSPITALS, SELECTED_APPOINTMENT_DATE: date } = yield* select(schedule);
  const daysOf = ({ TimeSlotsForHospital: days = [], SlotsLoadedAt }: HospitalRecord) =>
    areSlotsOld(SlotsLoadedAt) ? [] : days;
  const changes = NEAREST_HOSPITALS.flatMap((hospital) => {
    const days = daysOf(hospital);
    return days.length ? [{ HospitalId: hospital.HospitalId, ...slotFields(days, date) }] : [];
  });
  yield* put(updateHospitals(changes));
  for (const { SortedSlots } of changes) yield* reportSlots(SortedSlots.length > 0, date, date);

  const others = NEAREST_HOSPITALS.filter(
    (hospital) => !daysOf(hospital).length && !hospital.isSlotLoading,
  );
  if (others.length === 0) return;
  yield* put(
    updateHospitals(others.map((each) => ({ ...withoutSlots(each), isSlotLoading: true }))),
  );
  yield* fetchSlots(others);
}
