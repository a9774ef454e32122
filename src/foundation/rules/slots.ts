import type { DaySlots, DoctorSlots, HospitalRecord } from '@/store/hospitals/types';
import { addDays, clockText, formatDate, readDate, utcClock } from './dates';

/** How far ahead visits can be booked. */
export const bookingDays = 60;

const MINUTES_FRESH = 5;

/**
 * Were free times loaded so long ago that somebody else may have taken them? Whole minutes count. Times of
 * unknown age are old, and so are those from the future: the phone has changed its time zone since.
 */
export function areSlotsOld(loadedAt: string | undefined) {
  const age = Date.now() - Number(readDate(loadedAt) ?? 0);
  return age < 0 || Math.floor(age / 60_000) > MINUTES_FRESH;
}

/** The doctors who have free times. */
export function getAppoinmentSlotStatus(doctors: DoctorSlots[] = []) {
  return doctors.filter((doctor) => doctor.AppointmentSlots?.length > 0);
}

/** The index itself when that day has a free time, otherwise -1. */
export function isDoctorSlotsAvailable(index: number, days: DaySlots[]) {
  return getAppoinmentSlotStatus(days[index]?.doctorSlots).length > 0 ? index : -1;
}

/** The index of the first day after the date that has a free time, or -1. The days may be in any order. */
export function nextAvailability(days: DaySlots[], date: string) {
  const selected = readDate(date);
  if (!selected) return -1;
  const last = formatDate(addDays(selected, bookingDays), 'isoDay');
  return days.reduce((next, day, index) => {
    const isEarlier = next === -1 || day.date < days[next].date;
    const isAhead = day.date > date && day.date <= last;
    return isAhead && isEarlier && isDoctorSlotsAvailable(index, days) >= 0 ? index : next;
  }, -1);
}

/** The date itself, or the next day with a free time when the caller found none on it (flag 1). */
export function chkNxtAvailDte(
  date: string,
  flag: 0 | 1,
  scheduleState: { SELECTED_APPOINTMENT_DATE: string },
  days: DaySlots[],
) {
  const next = flag === 1 ? nextAvailability(days, scheduleState.SELECTED_APPOINTMENT_DATE) : -1;
  return days[next]?.date ?? date;
}

/** The day with its named doctors first. */
export function sortDoctorsSlots(day: DaySlots): DaySlots {
  const named = day.doctorSlots.filter((doctor) => doctor.DoctorDisplayName);
  const unnamed = day.doctorSlots.filter((doctor) => !doctor.DoctorDisplayName);
  return { ...day, doctorSlots: [...named, ...unnamed] };
}

/** With the flag, nobody is free today: a pet can't be dropped off at such short notice. */
export function removeDropOffSlots(days: DaySlots[], flag: boolean) {
  if (!flag) return days;
  const today = formatDate(new Date(), 'isoDay');
  return days.map((day) => (day.date === today ? { ...day, doctorSlots: [] } : day));
}

/** The hospital's first day with only its drop-off or only its in-room times, and the next such day. */
export function filterSlots(
  hospital: HospitalRecord,
  isDropOff: boolean,
  selectedDate: string,
): HospitalRecord {
  const isWanted = (slot: { IsDropOff?: boolean }) => Boolean(slot.IsDropOff) === isDropOff;
  const days = hospital.TimeSlotsForHospital ?? [];
  const next = days.find(
    ({ date, doctorSlots }) =>
      date > selectedDate && doctorSlots.some((doctor) => doctor.AppointmentSlots.some(isWanted)),
  );
  const [first] = days;
  return {
    ...hospital,
    NextAvailableDate: next?.date,
    IsNextSlotAvailable: next !== undefined,
    TimeSlotsForHospital: first?.doctorSlots && [
      {
        date: first.date,
        doctorSlots: first.doctorSlots.map((doctor) => ({
          ...doctor,
          AppointmentSlots: doctor.AppointmentSlots.filter(isWanted),
        })),
        slots: first.slots
          ?.map((group) => ({ ...group, appointments: group.appointments.filter(isWanted) }))
          .filter((group) => group.appointments.length > 0),
      },
    ],
  };
}

/** The drop-off view of a hospital. */
export function processHospitalData(hospital: HospitalRecord, selectedDate: string) {
  return filterSlots(hospital, true, selectedDate);
}

/** An opening hour as users read it. It comes in milliseconds, whose UTC clock is the hospital's. */
export function getFormattedHours(milliseconds: string | number) {
  return clockText(utcClock(new Date(parseInt(String(milliseconds), 10))));
}
