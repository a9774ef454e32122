/*
 * Checks how records are grouped into days, whichever field holds their date.
 */
import { groupByTransactionTime } from './recordDays';

test('keeps the days in order of their first record, and names the records of a day in order', () => {
  // An empty `TransactionTime` gives way to `date`, and a record without a date lands under an
  // empty heading. March stays before January because its record came first.
  const days = groupByTransactionTime([
    { TransactionTime: 'March 4, 2023', Description: 'Rabies' },
    { TransactionTime: '', date: 'Jan 9, 2023' },
    { Description: 'Undated' },
    { TransactionTime: 'March 4, 2023', Description: null },
    { Date: 'March 4, 2023', Description: 'Bordetella' },
  ]);
  expect(
    days.map(({ headerDate, subRecordList }) => [
      headerDate,
      ...subRecordList.map(({ Description }) => Description),
    ]),
  ).toEqual([
    ['March 4, 2023', 'Bordetella', null, 'Rabies'],
    ['Jan 9, 2023', undefined],
    ['', 'Undated'],
  ]);
});
