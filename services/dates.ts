import dayjs from 'dayjs';
import type { ServerDate } from '@/foundation/rules/dates';

/** A day as "YYYY-MM-DD", or a hospital's wall clock as "YYYY-MM-DDTHH:mm:ss". */
export type WallClock = string;

let ahead = 0;

/** The services' clock: this machine's, unless a test has set a day of its own. */
export const now = () => Date.now() + ahead;

/** Sets the services' clock, which runs on from there. */
export const setNow = (instant: number) => void (ahead = instant - Date.now());

export const addDays = (days: number, from: WallClock | number = now()) =>
  dayjs(from).add(days, 'day').format('YYYY-MM-DD');

export const addMonths = (months: number, from: WallClock | number = now()) =>
  dayjs(from).add(months, 'month').format('YYYY-MM-DD');

/** A day so far from today; the day before when that is a Sunday, for most hospitals are closed then. */
export function workday(daysFromToday: number) {
  const isSunday = dayjs(now()).add(daysFromToday, 'day').day() === 0;
  return addDays(isSunday ? daysFromToday - 1 : daysFromToday);
}

export const write = (date: WallClock, form: string) => dayjs(date).format(form);

export const serverDate = (milliseconds: number): ServerDate => `/Date(${milliseconds})/`;

const formatters = new Map<string, Intl.DateTimeFormat>();

/** Formatters are kept: making one takes long, and a slot search needs one for each of sixty days. */
function formatterOf(timeZone: string) {
  const formatter =
    formatters.get(timeZone) ??
    new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' });
  formatters.set(timeZone, formatter);
  return formatter;
}

/** "-08:00": how far the clocks of a time zone are from UTC at noon of that day. */
export function offsetOn(day: WallClock, timeZone: string) {
  const text = formatterOf(timeZone).format(new Date(`${day.slice(0, 10)}T12:00:00Z`));
  return /[+-]\d\d:\d\d$/.exec(text)?.[0] ?? '+00:00';
}

export const instantOf = (time: WallClock, timeZone: string) =>
  Date.parse(time + offsetOn(time, timeZone));

/** What the clocks of a time zone show at an instant. */
export function wallClock(timeZone: string, instant = now()): WallClock {
  const offset = offsetOn(new Date(instant).toISOString(), timeZone);
  const midnight = Date.parse(`1970-01-01T00:00:00${offset}`);
  return new Date(instant - midnight).toISOString().slice(0, 19);
}
