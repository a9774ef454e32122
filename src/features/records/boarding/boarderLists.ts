import { formatDate, readDate } from '@/foundation/rules/dates';
import { sortBy } from '@/foundation/rules/lists';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import type { BoarderItem } from '@/store/records/types';

const { DO_NOT_GIVE, NEVER, NOT_APPLICABLE } = recordConstants;

/** The vaccine that was given longest ago first; before it those without a date, last those never given. */
export const byDateGiven = <Item extends BoarderItem>(list: readonly Item[] | null | undefined) =>
  sortBy(list, ({ DateGiven }) => (DateGiven ? Number(readDate(DateGiven) ?? Infinity) : 0));

/** A vaccine's name without the warning, which stands beside it. */
export const vaccineName = ({ Description }: BoarderItem) =>
  (Description ?? '').replace(new RegExp(`(- *)?${DO_NOT_GIVE}`, 'g'), '').trim();

export const givenText = ({ DateGiven }: BoarderItem) => dateText(DateGiven, NEVER);
export const dueText = ({ DateDue }: BoarderItem) => dateText(DateDue, NOT_APPLICABLE);

/** A date as people read it. The services also write words in its place. */
export function dateText(text: string | null | undefined, none = '') {
  if (!text || text === 'No data') return none;
  return formatDate(readDate(text), 'shortDay') || text;
}
