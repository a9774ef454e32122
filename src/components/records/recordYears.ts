import { readDate } from '@/foundation/rules/dates';
import type { DateGroup } from '@/store/records/types';
import type { RecordYear } from './LRVRecordAccordian';
import type { DatedRecord } from './recordDays';

/** Visits or lab days by year: the newest year first, and open. */
export function transformData<Item extends DatedRecord>(records: readonly Item[] = []) {
  const read = dayReader();
  const years = byYear(records, (record) => read(record.TransactionTime || record.date));
  return sortByDate(years, read);
}

/** Medications or vaccines, which come by day, by year. */
export function transformVisitHistoryData<Item extends { DateGiven?: string }>(
  days: readonly DateGroup<Item>[] = [],
) {
  const read = dayReader();
  const years = byYear(days, ({ date }) => read(date)).map(({ year, transactions }) => ({
    year,
    transactions: transactions.flatMap(({ value }) =>
      value.map((record) => ({ ...record, TransactionTime: record.DateGiven })),
    ),
  }));
  return sortByDate(years, read);
}

function byYear<Item>(items: readonly Item[], dateOf: (item: Item) => Date | undefined) {
  const years = new Map<string, Item[]>();
  for (const item of items) {
    const year = String(dateOf(item)?.getFullYear() ?? 'Undated');
    if (!years.has(year)) years.set(year, []);
    years.get(year)!.push(item);
  }
  return [...years].map(([year, transactions]) => ({ year, transactions }));
}

/** The newest year first, and open; in each, the newest records first. Undated ones keep their order. */
export function sortByDate<Item extends DatedRecord>(
  years: readonly RecordYear<Item>[],
  read = dayReader(),
): RecordYear<Item>[] {
  const timeOf = ({ TransactionTime }: Item) => Number(read(TransactionTime) ?? 0);
  return [...years]
    .sort((one, other) => (Number(other.year) || 0) - (Number(one.year) || 0))
    .map(({ year, transactions = [] }, index) => ({
      year,
      transactions: [...transactions].sort((one, other) => timeOf(other) - timeOf(one)),
      ...(index === 0 && { isExpand: true }),
    }));
}

/** Years of records name the same days again and again: each is read once. */
function dayReader() {
  const days = new Map<string, Date | undefined>();
  return (text: string | null | undefined) => {
    const day = text ?? '';
    if (!days.has(day)) days.set(day, readDate(day));
    return days.get(day);
  };
}
