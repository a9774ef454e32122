import { readDate } from '@/foundation/rules/dates';
import type { DateGroup } from '@/store/records/types';
import type { RecordYear } from './LRVRecordAccordian';
import type { DatedRecord } from './recordDays';

/** Visits or lab days by year: the newest year first, and open. */
export function transformData<Item extends DatedRecord>(records: readonly Item[] = []) {
  return byYear(
    records.map((record) => ({
      date: record.TransactionTime || record.date,
      value: [record],
    })),
  );
}

/** Medications or vaccines, which come by day, by year. */
export function transformVisitHistoryData<Item extends { DateGiven?: string }>(
  days: readonly DateGroup<Item>[] = [],
) {
  return byYear(
    days.map(({ date, value }) => ({
      date,
      value: value.map((record) => ({ ...record, TransactionTime: record.DateGiven })),
    })),
  );
}

interface Day<Item> {
  date: string | null | undefined;
  value: Item[];
}

function byYear<Item extends DatedRecord>(days: readonly Day<Item>[]) {
  const years = new Map<string, Item[]>();
  for (const { date, value } of days) {
    const year = String(readDate(date)?.getFullYear() ?? 'Undated');
    if (!years.has(year)) years.set(year, []);
    years.get(year)!.push(...value);
  }
  return sortByDate([...years].map(([year, transactions]) => ({ year, transactions })));
}

/** The newest year first, and open; in each, the newest records first. Undated ones keep their order. */
export function sortByDate<Item extends DatedRecord>(
  years: readonly RecordYear<Item>[],
): RecordYear<Item>[] {
  return [...years]
    .sort((one, other) => (Number(other.year) || 0) - (Number(one.year) || 0))
    .map(({ year, transactions = [] }, index) => ({
      year,
      transactions: newestFirst(transactions),
      ...(index === 0 && { isExpand: true }),
    }));
}

function newestFirst<Item extends DatedRecord>(records: readonly Item[]) {
  return records
    .map((record) => ({ record, time: Number(readDate(record.TransactionTime) ?? 0) }))
    .sort((one, other) => other.time - one.time)
    .map(({ record }) => record);
}
