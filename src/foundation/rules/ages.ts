import { monthsBetween, readDate } from './dates';

/** Whole years since a birthday "MM/DD/YYYY"; 0 when it cannot be read. */
export function getAgeByBirthDate(birthday: string | null | undefined) {
  const date = readDate(birthday);
  return date ? Math.max(0, Math.floor(monthsBetween(date, new Date()) / 12)) : 0;
}

/** "0 years old", "1 year old", "3 years old". */
export function yearsOld(birthday: string | null | undefined) {
  const years = getAgeByBirthDate(birthday);
  return years === 1 ? '1 year old' : `${years} years old`;
}

/** "5 months old", "1 year old", "3 years old". A birthday more than a month ahead has no age. */
export function getAgeByMonths(birthday: string | null | undefined) {
  const date = readDate(birthday);
  const months = date ? monthsBetween(date, new Date()) : 0;
  if (months < 0) return '';
  if (months >= 12) return yearsOld(birthday);
  return months === 1 ? '1 month old' : `${months} months old`;
}
