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
    days.set(date, [...(days.get(date) ?? []), record]);
  }
  return [...days].map(([headerDate, items]) => ({
    headerDate,
    subRecordList: items.sort(byDescription),
  }));
}

const byDescription = ({ Description: one }: DatedRecord, { Description: other }: DatedRecord) =>
  one && other ? one.localeCompare(other) : 0;
