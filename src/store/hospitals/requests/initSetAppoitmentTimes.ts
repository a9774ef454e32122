/*
 * Asks for the selected hospital's days, stores them with today's times and the next free date,
 * then marks the loading as done and reports the outcome. Without a selected hospital or an answer
 * nothing is stored.
 */
import { put, select } from 'typed-redux-saga';
import { formatDate } from '@/foundation/rules/dates';
import { chkNxtAvailDte, isDoctorSlotsAvailable, sortDoctorsSlots } from '@/foundation/rules/slots';
import type { PetItem } from '../../home/types';
import { request } from '../../request';
import {
  setAppointmentSlots,
  setFetchTwoMonthData,
  setNextAvailabilityDate,
  setSlotsFotSelectedDate,
} from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import { askForSlots } from '../askForSlots';
import { reportSlots } from '../reportSlots';

interface AppointmentTimes {
  /** The client's pet; left out for guests. */
  petItem?: PetItem | null;
}

/** Loads the selected hospital's days with their free times. */
export const initSetAppoitmentTimes = request(
  'SCHEDULE_REDUCER/initSetAppointmentTimes',
  function* initFetchAppointmentTimesApisWorker({ petItem }: AppointmentTimes) {
    const { SELECTED_HOSPITAL } = yield* select(schedule);
    if (!SELECTED_HOSPITAL?.HospitalId) return;
    const days = yield* askForSlots(SELECTED_HOSPITAL.HospitalId, petItem);
    // Read again after the request: the user may have selected another hospital meanwhile, and the
    // late answer would then stand under the wrong one.
    const state = yield* select(schedule);
    const isStillSelected = state.SELECTED_HOSPITAL?.HospitalId === SELECTED_HOSPITAL.HospitalId;
    if (!days || !isStillSelected) return;

    const today = formatDate(new Date(), 'isoDay');
    // The days asked for begin today, so index 0 stands for today. The next date is looked up with
    // 0 when today has free times, else with 1.
    const isFree = isDoctorSlotsAvailable(0, days) === 0;
    const next = chkNxtAvailDte(today, isFree ? 0 : 1, state, days);
    yield* put(setAppointmentSlots(days));
    yield* put(setSlotsFotSelectedDate(isFree ? [sortDoctorsSlots(days[0])] : []));
    yield* put(setNextAvailabilityDate(next));
    yield* put(setFetchTwoMonthData(true));
    yield* reportSlots(isFree, today, next);
  },
);
