import { select } from 'typed-redux-saga';
import { addDays, formatDate } from '@/foundation/rules/dates';
import { getPetTypeForPostApointments } from '@/foundation/rules/petKinds';
import { getDateWiseSlots, getSlotsWithDoctors } from '@/foundation/rules/slotDays';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../api';
import { applicationID } from '../appointments/applicationID';
import type { PetItem } from '../home/types';
import { schedule } from '../scheduling/state';
import type { RootState } from '../slices';
import type { DoctorAvailability } from './types';

/** How far ahead visits can be booked. */
const BOOKING_DAYS = 60;

/**
 * A hospital's days from today on with the times that a pet can have for the chosen reason; none
 * when the service doesn't tell them.
 */
export function* askForSlots(hospitalId: number, pet: PetItem | null | undefined) {
  const { REASONS } = yield* select(schedule);
  const isClient = yield* select((state: RootState) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const today = new Date();
  const startDate = formatDate(today, 'isoDay');
  const endDate = formatDate(addDays(today, BOOKING_DAYS), 'isoDay');
  const { data } = yield* callApi<DoctorAvailability[]>({
    url: API_URLS.POST_APPOINTMENTS,
    data: {
      petType: getPetTypeForPostApointments(pet, isClient).toLowerCase(),
      appointmentReasonID: REASONS.SELECTED_REASON?.reasonsForVisit?.[0]?.AppointmentReasonId,
      applicationID,
      hospitalId,
      startDate,
      endDate,
      applyBusinessRules: true,
      isFilterOptedOutDoctors: true,
      isFilterCapacity: true,
      isFilterDelay: true,
    },
  });
  try {
    const days = data && getSlotsWithDoctors(getDateWiseSlots(data, startDate, endDate));
    // The store freezes what it gets; frozen days spare it the look at thousands of slots.
    return days?.map((day) => Object.freeze(day));
  } catch {
    // An unreadable reply is no answer; the other hospitals' are still welcome.
  }
}
