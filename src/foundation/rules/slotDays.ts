import type {
  AppointmentSlot,
  DaySlots,
  DoctorAvailability,
  DoctorSlots,
  OpenSpan,
  SlotGroup,
} from '@/store/hospitals/types';
import { addDays, daysBetween, formatDate, readDate } from './dates';

const dayLength = 86_400_000;

/**
 * Turns a slot reply into day records, from the start to the end date, both included.
 * Every doctor stands in every day, without times where there are none.
 */
export function getDateWiseSlots(
  doctors: DoctorAvailability[],
  startDate: string,
  endDate: string,
): DaySlots[] {
  const readTime = wallClockReader();
  const schedules = doctors.map((doctor) => ({
    doctor: withoutSlots(doctor),
    slotsOn: slotsByDate(doctor.AppointmentSlots ?? [], readTime),
  }));
  return datesBetween(startDate, endDate).map((date) => ({
    date,
    doctorSlots: schedules.map(({ doctor, slotsOn }) => ({
      ...doctor,
      AppointmentSlots: slotsOn.get(date) ?? [],
    })),
  }));
}

/** Adds to each day its times across doctors: one group for each time shown, in the order of the doctors. */
export function getSlotsWithDoctors(days: DaySlots[]): DaySlots[] {
  return days.map(({ date, doctorSlots }) => {
    const groups = new Map<string, SlotGroup>();
    for (const { AppointmentSlots, ...Doctor } of doctorSlots) {
      for (const slot of AppointmentSlots) {
        const slotTime = slot.AppointmentDisplayTime;
        const group = groups.get(slotTime);
        // Written out, since copying by spread takes three times as long.
        const appointment = {
          AppointmentStartTimeUnix: slot.AppointmentStartTimeUnix,
          AppointmentEndTimeUnix: slot.AppointmentEndTimeUnix,
          AppointmentDisplayTime: slotTime,
          HospitalTimezoneOffset: slot.HospitalTimezoneOffset,
          HospitalTimezoneInfoId: slot.HospitalTimezoneInfoId,
          SchedulerShiftId: slot.SchedulerShiftId,
          IsDropOff: slot.IsDropOff,
          IsStandard: slot.IsStandard,
          Doctor,
        };
        if (group) group.appointments.push(appointment);
        else {
          const slotUnix = slot.AppointmentStartTimeUnix;
          groups.set(slotTime, { slotTime, appointments: [appointment], slotUnix });
        }
      }
    }
    // The store freezes what it is given, slot by slot, unless it finds it frozen: that would take longer
    // than all the rest.
    return Object.freeze({ date, doctorSlots, slots: [...groups.values()] });
  });
}

/** The doctor of a day record. */
export function withoutSlots(doctor: DoctorAvailability): Omit<DoctorSlots, 'AppointmentSlots'> {
  return {
    DoctorId: doctor.DoctorId,
    DoctorFirstName: doctor.DoctorFirstName,
    DoctorLastName: doctor.DoctorDisplayName,
    DoctorDisplayName: doctor.DoctorDisplayName,
    ImageUrl: doctor.ImageUrl,
  };
}

export function slotOf(
  span: OpenSpan,
  start: number,
  end: number,
  displayTime: string,
): AppointmentSlot {
  return {
    AppointmentStartTimeUnix: start,
    AppointmentEndTimeUnix: end,
    AppointmentDisplayTime: displayTime,
    HospitalTimezoneOffset: span.HospitalTimezoneOffset,
    HospitalTimezoneInfoId: span.HospitalTimezoneInfoId,
    SchedulerShiftId: span.SchedulerShiftId,
    IsDropOff: span.IsDropOff,
    IsStandard: true,
  };
}

/** The days "YYYY-MM-DD" from the start to the end date, both included. */
export function datesBetween(startDate: string, endDate: string): string[] {
  const start = readDate(startDate);
  const end = readDate(endDate);
  if (!start || !end) return [];
  const count = Math.max(0, daysBetween(start, end) + 1);
  return Array.from({ length: count }, (_, day) => formatDate(addDays(start, day), 'isoDay'));
}

function slotsByDate(spans: OpenSpan[], readTime: ReturnType<typeof wallClockReader>) {
  const slotsOn = new Map<string, AppointmentSlot[]>();
  for (const span of spans) {
    const start = readTime(span.StartTimeISO);
    const end = readTime(span.EndTimeISO);
    // A span that can't be read doesn't cost the hospital the others.
    if (isNaN(start) || isNaN(end)) continue;
    const date = span.StartTimeISO.slice(0, 10);
    const slot = slotOf(span, start, end, clockOf(span.StartTimeISO).text);
    const slots = slotsOn.get(date);
    if (slots) slots.push(slot);
    else slotsOn.set(date, [slot]);
  }
  return slotsOn;
}

/**
 * Reads "2027-03-04T09:30:00" as device time. A reply holds tens of thousands of them, so the device's
 * calendar is asked once for each day, and once for each time only on days on which the clocks change.
 */
export function wallClockReader() {
  const days = new Map<string, number>();
  return (text: string | null | undefined) => {
    if (!text) return NaN;
    const date = text.slice(0, 10);
    let midnight = days.get(date);
    if (midnight === undefined) {
      midnight = regularMidnight(date);
      days.set(date, midnight);
    }
    return isNaN(midnight) ? (readDate(text)?.getTime() ?? NaN) : midnight + clockOf(text).time;
  };
}

/** The day's start, or nothing when the clocks change on it: at midnight, the day begins at one. */
function regularMidnight(date: string) {
  const day = readDate(date);
  if (!day || day.getHours() !== 0) return NaN;
  return addDays(day, 1).getTime() - day.getTime() === dayLength ? day.getTime() : NaN;
}

const clocks = new Map<string, { time: number; text: string }>();

/** The time of day in a date-time text: milliseconds since midnight, and as users read it. */
function clockOf(text: string) {
  const digits = text.slice(11);
  let clock = clocks.get(digits);
  if (!clock) {
    const [hours, minutes, seconds = 0] = digits.split(':').map(Number);
    clock = {
      time: ((hours * 60 + minutes) * 60 + seconds) * 1000,
      text: `${hours % 12 || 12}:${digits.slice(3, 5)} ${hours < 12 ? 'a.m.' : 'p.m.'}`,
    };
    clocks.set(digits, clock);
  }
  return clock;
}
