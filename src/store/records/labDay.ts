import { formatDate, readDate } from '@/foundation/rules/dates';

/** Lab records write "Mar 04, 2027" where the others write "Mar 4, 2027". */
export function labDay(date: string | undefined) {
  return formatDate(readDate(date), 'shortDay');
}
