import { formatDate, readDate } from '@/foundation/rules/dates';

/** Years of results name the same days again and again: each is read once. */
const known = new Map<string | undefined, string>();

/** Lab records write "Mar 04, 2027" where the others write "Mar 4, 2027". */
export function labDay(date: string | undefined) {
  if (!known.has(date)) known.set(date, formatDate(readDate(date), 'shortDay'));
  return known.get(date)!;
}
