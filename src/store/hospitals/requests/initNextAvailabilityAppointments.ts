/*
 * Works from the days already held in SLOTS and sends no request, so those days must be loaded
 * before.
 */
import { put, select } from 'typed-redux-saga';
import {
  isDoctorSlotsAvailable,
  nextAvailability,
  sortDoctorsSlots,
} from '@/foundation/rules/slots';
import { request } from '../../request';
import { setNextAvailabilityDate, setSlotsFotSelectedDate } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';

/** Shows the selected hospital's times on the selected day, and finds the next day that has some. */
export const initNextAvailabilityAppointments = request(
  'SCHEDULE_REDUCER/initNextAvailabilityAppointments',
  function* initNextAppointmentsApisWorker() {
    const { SELECTED_APPOINTMENT_DATE, SLOTS } = yield* select(schedule);
    const days = SLOTS.data;
    const next = days[nextAvailability(days, SELECTED_APPOINTMENT_DATE)];
    // With no later free day the index finds nothing, and the date stored before stays.
    if (next) yield* put(setNextAvailabilityDate(next.date));

    const index = days.findIndex(({ date }) => date === SELECTED_APPOINTMENT_DATE);
    const isFree = isDoctorSlotsAvailable(index, days) >= 0;
    // A day without free times, or one that isn't held, stores an empty list, so the times of the
    // day shown before don't linger.
    yield* put(setSlotsFotSelectedDate(isFree ? [sortDoctorsSlots(days[index])] : []));
  },
);
