import { convertLocalTimeToUTC } from '@/foundation/rules/appointments';
import { clockText } from '@/foundation/rules/dates';
import { areSlotsOld } from '@/foundation/rules/slots';
import type { RouteName } from '@/navigation';
import type { ScheduleState } from '@/store/scheduling/state';

/** The step that a booking still lacks; none when it can be sent. */
export function missingStep(booking: ScheduleState, isClient: boolean): RouteName | undefined {
  const { ABOUT_PET, PetItem, REASONS, VISIT_TYPE, VISIT_HOSPITAL, SELECTED_SLOT } = booking;
  if (isClient && !PetItem) return 'WhoAreWeScheduling';
  if (!isClient && !ABOUT_PET.MORE.name) return 'GuestTellAboutPet';
  const hasReason = Boolean(REASONS.SELECTED_REASON?.reasonsForVisit?.length);
  // A new patient's type has no number, a moved visit's may have no name.
  const hasType = VISIT_TYPE.AppointmentTypeId >= 0 || VISIT_TYPE.Text;
  if (!hasType || !hasReason) return 'WhyAreYouComingIn';
  if (!VISIT_HOSPITAL || !SELECTED_SLOT.AppointmentStartTimeUnix) return 'ChoseLocations';
}

/** Whether the chosen time was loaded too long ago, has begun, or would be sent as another one. */
export function isTimeOld({ SELECTED_SLOT: slot, slotsCheckInTime }: ScheduleState) {
  const { AppointmentStartTimeUnix: start, HospitalTimezoneOffset: offset } = slot;
  // The start was read in the phone's time zone, which may have changed since.
  const isOther = clockText(new Date(start)) !== clockText(slot.AppointmentDisplayTime);
  return (
    isOther || areSlotsOld(slotsCheckInTime) || convertLocalTimeToUTC(start, offset) <= Date.now()
  );
}
