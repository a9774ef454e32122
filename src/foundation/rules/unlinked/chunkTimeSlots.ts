/*
 * Cuts each doctor's open spans into slots of equal length, drops the starts that the opening
 * hours or the notice rules forbid, and sorts the rest into days. Two clocks are in play: spans
 * are read as device time, while the hospital's present time is a `Date` shifted so that its local
 * getters show the hospital's clock. Drop-off and in-room visits take different branches at almost
 * every step, so a change to one rule needs checking for both.
 */
import type {
  DaySlots,
  DoctorAvailability,
  HospitalRecord,
  OpenSpan,
  Weekday,
} from '@/store/hospitals/types';
import type { VisitReason } from '@/store/scheduling/types';
import { clockText, formatDate, readServerDate, utcClock } from '../dates';
import { datesBetween, slotOf, wallClockReader, withoutSlots } from '../slotDays';
import { removeDropOffSlots } from '../slots';

const minute = 60_000;
const hour = 60 * minute;

interface ChosenReasons {
  REASONS: { SELECTED_REASON?: { reasonsForVisit?: VisitReason[] } | null };
}

/**
 * Builds day records from a reply to which the service did not apply its business rules: cuts the
 * doctors' open spans into slots and drops those too close to opening, to closing or to now.
 */
export function chunkTimeSlots(
  doctors: DoctorAvailability[],
  startDate: string,
  endDate: string,
  hospital: HospitalRecord,
  visitTypeId: number,
  dropOff: boolean,
  slotMinutes: number,
  scheduleState: ChosenReasons,
): DaySlots[] {
  const readTime = wallClockReader();
  // Only the first chosen reason counts.
  const reasonId = scheduleState.REASONS.SELECTED_REASON?.reasonsForVisit?.[0]?.AppointmentReasonId;
  const limitOf = dayLimits(hospital, dropOff, closesEarly(visitTypeId, reasonId));
  // With an offset of -8, 17:20 UTC becomes 9:20 here. A missing offset counts as UTC.
  const hospitalNow = utcClock(new Date(Date.now() + (hospital.TimezoneOffset ?? 0) * hour));
  const earliestDropOff =
    hospitalNow.getTime() + 15 * minute + (isDaylightSaving(hospitalNow) ? 0 : hour);

  // The limit itself is excluded: closing at 12:00 allows 11:30 but not 12:00.
  const isOffered = (start: number) =>
    timeOfDay(new Date(start)) < limitOf(start) && (!dropOff || start > earliestDropOff);

  const isEarlyEnough = (start: number) => {
    const now = hospitalNow.getTime() + hour;
    if (dropOff) return start >= now + 24 * hour;
    // Only the day of the month is compared. The same day a month later passes anyway, as its
    // start lies far beyond the 15 minutes.
    const isToday = new Date(start).getDate() === new Date(now).getDate();
    return !isToday || start >= Date.now() + 15 * minute;
  };

  const slotsIn = (span: OpenSpan) => {
    const length = slotMinutes * minute;
    const [first, end] = dropOff
      ? [readTime(span.StartTimeISO), readTime(span.EndTimeISO)]
      : [
          aligned(readTime(span.StartTimeISO), 15 * minute),
          aligned(readTime(span.EndTimeISO), -15 * minute),
        ];
    // A remainder shorter than a slot is dropped, and a span with an unreadable time gives NaN,
    // which becomes no slots.
    const count = Math.max(0, Math.floor((end - first) / length)) || 0;
    return Array.from({ length: count }, (_, index) => {
      const start = first + index * length;
      return slotOf(span, start, start + length, clockText(new Date(start)));
    });
  };

  // Both flags are compared strictly, so a span that lacks either one is left out.
  const schedules = doctors.map((doctor) => ({
    doctor: withoutSlots(doctor),
    slots: (doctor.AppointmentSlots ?? [])
      .filter((span) => span.IsDropOff === dropOff && span.CanScheduleDentalsOnly === false)
      .flatMap(slotsIn)
      .filter((slot) => isOffered(slot.AppointmentStartTimeUnix))
      .map((slot) => ({ slot, date: formatDate(slot.AppointmentStartTimeUnix, 'isoDay') })),
  }));

  const days = datesBetween(startDate, endDate)
    .slice(0, -1)
    .map((date) => ({
      date,
      doctorSlots: schedules.flatMap(({ doctor, slots }) => {
        const ofDay = slots.filter((entry) => entry.date === date).map((entry) => entry.slot);
        // A doctor with no offered slots is left out of the day, but one whose slots are merely
        // too soon stays with an empty list.
        if (ofDay.length === 0) return [];
        const AppointmentSlots = ofDay.filter((slot) =>
          isEarlyEnough(slot.AppointmentStartTimeUnix),
        );
        return [{ ...doctor, AppointmentSlots }];
      }),
    }));
  return removeDropOffSlots(days, dropOff);
}

/** Some visits take so long that they must start two hours before closing. */
function closesEarly(visitTypeId: number, reasonId: number | undefined) {
  // Type 1 depends on the reason: with reason 5 it keeps the full day.
  return (
    [2, 3, 4].includes(visitTypeId) || (visitTypeId === 1 && (reasonId === 1 || reasonId === 87))
  );
}

/** For a slot's start, the time of day before which it must lie: none on a day without hours. */
function dayLimits(hospital: HospitalRecord, dropOff: boolean, isEarly: boolean) {
  return (start: number) => {
    const weekday = formatDate(start, 'weekday') as Weekday;
    const bound = dropOff ? 'OpenHour' : 'CloseHour';
    const time = readServerDate(hospital[`${weekday}${bound}` as const])?.getTime();
    // No time of day is below -1, so every start is refused.
    if (time === undefined) return -1;
    const shift = dropOff ? 2 * hour : isEarly ? -2 * hour : 0;
    return timeOfDay(utcClock(new Date(time + shift)));
  };
}

/**
 * Read from the clock, not as time elapsed since midnight, so a clock change that day doesn't
 * distort it.
 */
function timeOfDay(date: Date) {
  return (date.getHours() * 60 + date.getMinutes()) * minute + date.getSeconds() * 1000;
}

/**
 * Moves a quarter hour inward to the half hour: a start of 8:15 becomes 8:30, an end of 11:45
 * becomes 11:30.
 */
function aligned(time: number, shift: number) {
  return new Date(time).getMinutes() % 30 === 0 ? time : time + shift;
}

/**
 * The offset is smaller in summer, for example 420 against 480 minutes. Asking both January and
 * July covers either hemisphere.
 */
function isDaylightSaving(date: Date) {
  const offsetIn = (month: number) => new Date(date.getFullYear(), month, 1).getTimezoneOffset();
  return date.getTimezoneOffset() < Math.max(offsetIn(0), offsetIn(6));
}
