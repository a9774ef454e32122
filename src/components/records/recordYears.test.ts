import { transformData, transformVisitHistoryData } from './recordYears';

test('visits stand by year and day, the newest first; those of one day as they came', () => {
  const visits = ['March 5, 2023', 'May 1, 2022', 'March 5, 2023', 'Jul 1, 2023', ''].map(
    (TransactionTime, InvoiceId) => ({ TransactionTime, InvoiceId }),
  );
  const years = transformData(visits);
  expect(years.map(({ year, isExpand }) => [year, isExpand])).toEqual([
    ['2023', true],
    ['2022', undefined],
    ['Undated', undefined],
  ]);
  expect(years[0].transactions?.map(({ InvoiceId }) => InvoiceId)).toEqual([3, 0, 2]);
});

test('lab days keep the order of the service', () => {
  const days = ['Jan 9, 2024', 'Mar 2, 2024'].map((date) => ({ date, value: [] }));
  expect(transformData(days)).toEqual([{ year: '2024', isExpand: true, transactions: days }]);
});

test('medications leave their days, and are dated by when they were given', () => {
  const pill = Object.freeze({ Description: 'Pill', DateGiven: 'Mar 2, 2024' });
  expect(
    transformVisitHistoryData([
      { date: 'Jan 9, 2023', value: [] },
      { date: 'Mar 2, 2024', value: [pill, pill] },
    ]),
  ).toEqual([
    {
      year: '2024',
      isExpand: true,
      transactions: [
        { ...pill, TransactionTime: 'Mar 2, 2024' },
        { ...pill, TransactionTime: 'Mar 2, 2024' },
      ],
    },
    { year: '2023', transactions: [] },
  ]);
});
