import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/** How the services write an instant: "/Date(1804150800000)/". */
export type ServerDate = `/Date(${string})/`;

const forms = {
  /** 2027-03-04, as keys and slot requests use it. */
  isoDay: 'YYYY-MM-DD',
  /** 2027-03-04T09:05:00, without zone. */
  isoTime: 'YYYY-MM-DDTHH:mm:ss',
  /** 2027-03-04T09:05:00-08:00. */
  isoTimeWithOffset: 'YYYY-MM-DDTHH:mm:ssZ',
  /** 2027-03-04 09:05:00. */
  timestamp: 'YYYY-MM-DD HH:mm:ss',
  /** 04-03-2027 9:05:00:123, in logs. */
  logTime: 'DD-MM-YYYY h:mm:ss:SSS',
  /** 03/04/2027, as the services take birthdays. */
  slashDay: 'MM/DD/YYYY',
  /** 3/4/2027. */
  plainDay: 'M/D/YYYY',
  /** Mar 4, 2027. */
  shortDay: 'MMM D, YYYY',
  /** March 4, 2027. */
  longDay: 'MMMM D, YYYY',
  /** March 4th, 2027. */
  ordinalDay: 'MMMM Do, YYYY',
  /** Thu, Mar 4. */
  weekdayAndDay: 'ddd, MMM D',
  /** Thursday, March 4. */
  longWeekdayAndDay: 'dddd, MMMM D',
  /** Thursday, Mar 4, 2027. */
  weekdayAndDate: 'dddd, MMM D, YYYY',
  /** Thursday. */
  weekday: 'dddd',
  /** Thu. */
  shortWeekday: 'ddd',
  /** 4. */
  dayOfMonth: 'D',
  /** Mar 4. */
  shortDayOfYear: 'MMM D',
  /** March. */
  month: 'MMMM',
  /** Mar. */
  shortMonth: 'MMM',
  /** 2027. */
  year: 'YYYY',
  /** 9:05 AM; `clockText` makes it what users read. */
  clock: 'h:mm A',
} as const;

/** Writes a date in one of the app's forms; an absent or unreadable date gives an empty text. */
export function formatDate(date: Date | number | undefined | null, form: keyof typeof forms) {
  if (date === undefined || date === null || isNaN(Number(date))) return '';
  return dayjs(date).format(forms[form]);
}

/** Writes a time as users read it: "09:00 AM" becomes "9 a.m.", "1:30 PM" becomes "1:30 p.m." */
export function clockText(time: string | Date) {
  const text = typeof time === 'string' ? time : formatDate(time, 'clock');
  return text
    .replace(/^0(?=\d:)/, '')
    .replace(/\bAM\b/i, 'a.m.')
    .replace(/\bPM\b/i, 'p.m.')
    .replace(':00', '');
}

const isoForm = /^(\d{4})-(\d{1,2})-(\d{1,2})(?:[T ](.+))?$/;
const slashForm = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?:,? (.+))?$/;
const namedForm =
  /^(?:[a-z]+,? +)?([a-z]{3,})\.?,? +(\d{1,2})(?:st|nd|rd|th)?(?:(?:,? +|,)(\d{4}))?(?:,? +(.+))?$/i;
const clockForm =
  /^(\d{1,2}):(\d{2})(?::(\d{2}))?(?:\.(\d+))?(?: *([ap])\.?m\.?)?(?: *(Z|[+-]\d{2}:?\d{2}))?$/i;

const months =
  'january february march april may june july august september october november december'.split(
    ' ',
  );

/** The services write "no date" as 0001-01-01, and nothing that they know of is as old as this. */
const NO_DATE_UNTIL = 1900;

/**
 * Reads a date text in any form that the services send, such as "2027-01-10", "01/10/2027",
 * "Jan 10, 2027", "Sunday, January 10th, 2027" or "1/10/2027 9:05:00 AM". A text without an offset
 * is local time, one without a year is this year's. Gives nothing for a date that does not exist.
 */
export function readDate(text: string | null | undefined): Date | undefined {
  const trimmed = text?.trim().replace(/,$/, '') ?? '';
  let match = isoForm.exec(trimmed);
  if (match) return localDate(match[1], Number(match[2]) - 1, match[3], match[4]);
  match = slashForm.exec(trimmed);
  if (match) return localDate(match[3], Number(match[1]) - 1, match[2], match[4]);
  // "/Date(…)/" stands for a local time, which its UTC clock shows.
  const instant = readServerDate(trimmed);
  if (instant) return readDate(instant.toISOString().replace('Z', ''));
  match = namedForm.exec(trimmed);
  if (!match) return undefined;
  const name = match[1].toLowerCase();
  const month = months.findIndex((known) => known.startsWith(name));
  return localDate(match[3] ?? new Date().getFullYear(), month, match[2], match[4]);
}

function localDate(year: string | number, month: number, day: string, clock?: string) {
  const time = clock ? readClock(clock) : midnight;
  if (!time || Number(year) <= NO_DATE_UNTIL) return undefined;
  const { milliseconds, offset } = time;
  const asUtc = new Date(Date.UTC(Number(year), month, Number(day), 0, 0, 0, milliseconds));
  if (asUtc.getUTCMonth() !== month || asUtc.getUTCDate() !== Number(day)) return undefined;
  return offset
    ? new Date(Number(asUtc) - offsetMinutes(offset) * 60_000)
    : new Date(Number(year), month, Number(day), 0, 0, 0, milliseconds);
}

/** For a date without a clock time. A long list reads thousands of them, so they take no search. */
const midnight = { milliseconds: 0, offset: undefined };

/** The time of day as a clock shows it, in milliseconds since midnight, and its offset from UTC. */
function readClock(clock: string) {
  const match = clockForm.exec(clock);
  if (!match) return undefined;
  const [, hour, minute, second = 0, fraction = '', half, offset] = match;
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : Number(hour);
  const seconds = (hours * 60 + Number(minute)) * 60 + Number(second);
  const milliseconds = seconds * 1000 + Number(fraction.slice(0, 3).padEnd(3, '0'));
  return { milliseconds, offset };
}

function offsetMinutes(offset: string) {
  if (/z/i.test(offset)) return 0;
  const minutes = Number(offset.slice(1, 3)) * 60 + Number(offset.slice(-2));
  return offset.startsWith('-') ? -minutes : minutes;
}

/** Reads "/Date(<milliseconds>)/"; an offset behind the milliseconds changes nothing. */
export function readServerDate(text: string | null | undefined): Date | undefined {
  const match = /^\/Date\((-?\d{1,15})\D/.exec(text ?? '');
  return match ? new Date(Number(match[1])) : undefined;
}

/** Reads an instant in the same forms; a text without an offset is UTC. */
export const readUtcDate = (text: string | null | undefined) =>
  readServerDate(text) ?? readDate(`${text}Z`) ?? readDate(text);

/** The date whose local clock shows what the UTC clock shows at that instant. */
export function utcClock(date: Date) {
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  );
}

/** The same clock time that many calendar days later. */
export function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** Calendar days from one date to another: 1 from today 23:59 to tomorrow 0:00. */
export function daysBetween(from: Date, to: Date) {
  const dayNumber = (date: Date) =>
    Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
  return dayNumber(to) - dayNumber(from);
}

/** Whole months from one date to another, negative when the second one lies before. */
export function monthsBetween(from: Date, to: Date) {
  return dayjs(to).diff(from, 'month');
}
