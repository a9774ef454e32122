/*
 * Works out the bookable half hours of a hospital for a range of days. `openDays` turns opening
 * hours into half-hour numbers, and `freeSpans` walks through them for each vet, leaving out a
 * fixed pattern of busy times, past times and times already booked. The answer has one row for
 * each vet and a last one for the next available vet. Bookings are read from `state` afresh on
 * each request, so a new booking removes its slot at once.
 */
import type { DoctorAvailability, OpenSpan } from '@/store/hospitals/types';
import { type Doctor, doctorsOf } from '../data/doctors';
import { FULLY_BOOKED, type Hospital, type Weekday } from '../data/hospitals';
import { addDays, offsetOn, wallClock, write } from '../dates';
import type { Endpoints } from '../endpoint';
import { hospitalOf } from '../lookups';
import type { State } from '../state';

interface Search {
  hospitalId: number;
  startDate: string;
  endDate: string;
}

/** Free times of a hospital's vets. */
export function slotsApi(state: State): Endpoints {
  return {
    'POST AppointmentsApi/PostAppointmentTimes': async (c) => {
      const { hospitalId, startDate, endDate } = await c.req.json<Search>();
      const hospital = hospitalOf(state, hospitalId);
      const days = openDays(hospital, startDate, endDate);
      // Bookings become text keys of hospital, vet and start, built exactly as in `isFree`. A
      // booking without a vet gets "undefined" as its vet in both places, so it blocks only the
      // row without a vet.
      const taken = new Set(
        state.appointments.map(
          ({ hospitalId: at, doctor, start }) => `${at} ${doctor?.id} ${start}`,
        ),
      );
      // The hospital's local time, because slots carry local times too and the two are compared as
      // text.
      const now = wallClock(hospital.timeZone);
      const isFree = (doctor: Doctor | undefined, start: string) =>
        start > now && !taken.has(`${hospitalId} ${doctor?.id} ${start}`);
      return [...doctorsOf(hospitalId), undefined].map((doctor, place) =>
        availability(
          doctor,
          freeSpans(days, place, (start) => isFree(doctor, start)),
        ),
      );
    },
  };
}

/** Free times of a vet, or without one those of the next available vet. */
function availability(
  doctor: Doctor | undefined,
  AppointmentSlots: OpenSpan[],
): DoctorAvailability {
  return {
    DoctorId: doctor?.id ?? '0',
    DoctorFirstName: doctor?.firstName ?? null,
    DoctorDisplayName: doctor ? `Dr.${doctor.lastName}` : null,
    ImageUrl: doctor?.picture ?? null,
    AppointmentSlots,
  };
}

interface OpenDay {
  date: string;
  /** Opening and closing time, in half hours since midnight. */
  open: number;
  close: number;
  offset: string;
}

const LONGEST_SEARCH = 61;

function openDays({ record, timeZone }: Hospital, startDate: string, endDate: string): OpenDay[] {
  // An empty list of days still gives a row for each vet, just without slots.
  if (record.HospitalId === FULLY_BOOKED || record.IsSchedulingDisabled) return [];
  // The digits are milliseconds since midnight: 28800000 gives 16, which is 08:00. Missing hours
  // give 0 for both ends, so the day has no slots. Hours must fall on whole half hours, since the
  // result picks an entry of `clocks`.
  const halfHour = (key: `${Weekday}${'Open' | 'Close'}Hour`) =>
    Number(/\d+/.exec(record[key] ?? '')?.[0] ?? 0) / 1_800_000;
  // Covers at most 61 days, the start included; a longer range is cut off. An end before the start
  // gives no days.
  return Array.from({ length: LONGEST_SEARCH }, (_, day) => addDays(day, startDate))
    .filter((date) => date <= endDate)
    .map((date) => {
      const weekday = write(date, 'dddd') as Weekday;
      const hours = {
        open: halfHour(`${weekday}OpenHour`),
        close: halfHour(`${weekday}CloseHour`),
      };
      // Looked up for each day, as a search can cross a change of daylight saving time.
      return { date, ...hours, offset: offsetOn(date, timeZone) };
    });
}

/**
 * There are 49 entries, not 48, so that a slot ending at midnight finds 24:00:00. Entry 17 is
 * 08:30:00.
 */
const clocks = Array.from({ length: 49 }, (_, halfHour) => {
  const hour = String(Math.floor(halfHour / 2)).padStart(2, '0');
  return `${hour}:${halfHour % 2 ? '30' : '00'}:00`;
});

/**
 * Half hour 20 is 10:00, so the last drop-off starts at 09:30.
 */
const DROP_OFF_UNTIL = 20;

/** One span for each half hour that can be booked. A vet's free times look random, but never change. */
function freeSpans(days: OpenDay[], place: number, isFree: (start: string) => boolean): OpenSpan[] {
  const spans: OpenSpan[] = [];
  for (const { date, open, close, offset } of days) {
    const dayOfMonth = Number(date.slice(8));
    for (let half = open; half < close; half += 1) {
      const StartTimeISO = `${date}T${clocks[half]}`;
      // On the 10th, 09:00 (half hour 18) gives the first vet 50 + 54 + 0 = 104, remainder 0, so
      // it is skipped; 09:30 gives 107, remainder 3, and stays. In a row of eight half hours
      // exactly three drop out.
      if ((dayOfMonth * 5 + half * 3 + place * 7) % 8 < 3 || !isFree(StartTimeISO)) continue;
      spans.push({
        StartTimeISO,
        EndTimeISO: `${date}T${clocks[half + 1]}`,
        HospitalTimezoneOffset: offset,
        HospitalTimezoneInfoId: 1,
        SchedulerShiftId: `${place}-${date}`,
        IsDropOff: place === 0 && half < DROP_OFF_UNTIL,
        CanScheduleDentalsOnly: false,
      });
    }
  }
  return spans;
}
