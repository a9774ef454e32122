import { groupTransactionsByYear } from './usePetHistory';

test('years come once and newest first, undated ones last, their records as the services order them', () => {
  const given = (Description: string) => ({ Description });
  expect(
    groupTransactionsByYear([
      { Year: 2021, Transactions: [given('b'), given('a')] },
      { Year: null, Transactions: [given('e')] },
      { Year: '2023', Transactions: [given('c')] },
      { Year: '2021', Transactions: [given('d')] },
    ]),
  ).toEqual([
    { year: '2023', isExpand: true, transactions: [given('c')] },
    { year: '2021', isExpand: false, transactions: [given('b'), given('a'), given('d')] },
    { year: 'Undated', isExpand: false, transactions: [given('e')] },
  ]);
  expect(groupTransactionsByYear(undefined)).toEqual([]);
});
