import { byAlphabet } from '@/foundation/rules/texts';

/** What the accordion reads of a record, whatever its kind. */
export interface DatedRecord {
  TransactionTime?: string | null;
  date?: string | null;
  Date?: string | null;
  Description?: string | null;
}

export interface RecordDay<Item> {
  /** The date as the records write it; empty for those without one. */
  headerDate: string;
  subRecordList: Item[];
}

/** The records by day, in the order in which the days first occur; those of a day by their name. */
export function groupByTransactionTime<Item extends DatedRecord>(
  records: readonly Item[],
): RecordDay<Item>[] {
  const days = new Map<string, Item[]>();
  for (const record of records) {
    const date = record.TransactionTime || record.date || record.Date || '';
    if (!days.has(date)) days.set(date, []);
    days.get(date)!.push(record);
  }
  return [...days].map(([headerDate, items]) => ({ headerDate, subRecordList: byName(items) }));
}

/** Sorts by name. Records without a name stay where they are. */
function byName<Item extends DatedRecord>(records: Item[]) {
  const named = records
    .filter(({ Description }) => Description)
    .sort((one, other) => byAlphabet(one.Description!, other.Description!))
    .values();
  return records.map((record) => (record.Description ? named.next().value! : record));
}
