/*
 * Checks what the vaccine sheet tells while its history loads, fails or isn't needed, and how it
 * picks the status. The tests share one store, signed in and with a pet chosen once, and steer the
 * answers of the history request through `switchTo`. The sheet gets no `pet`, so it falls back on
 * the open one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { initFetchPetList } from '@/store/home/requests';
import type { HistoryYear } from '@/store/records/types';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../services/data/pets';
import { choosePet } from '../pets/choosePet';
import { VaccineHistorySheet } from './VaccineHistorySheet';

const { store, signIn, answer, switchTo, requests } = withServices();
const HISTORY = 'GetRecordPetHistoryDetailsByDescription';

// The order matters: the ids for the pet list are read from the store, where they stand only after
// the sign-in.
beforeAll(async () => {
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId: ClientGuid, userId: UserMembershipId, onSuccess: on('success') }),
  );
  choosePet(petIds.biscuit);
});

const sheet = (props: Partial<ComponentProps<typeof VaccineHistorySheet>> = {}) => (
  <Provider store={store}>
    <VaccineHistorySheet name="Rabies" testID="vaccine" onClose={() => {}} {...props} />
  </Provider>
);

const serve = (...body: HistoryYear[]) => switchTo('next', { path: HISTORY, body });

test('what is unknown is not told: neither after a failure, nor from another vaccine', async () => {
  render(sheet({ children: <Text>The coming visit</Text> }));
  // It doesn't wait for the past.
  screen.getByText('The coming visit');
  expect(await screen.findByText('Up to date')).toBeVisible();
  expect(screen.getByText(/^Dr\. /)).toBeVisible();
  expect(screen.getByText('LNP-204417')).toBeVisible();

  expectPrinted('Error fetching pet history by description');
  await switchTo('next', { path: HISTORY, status: 500 });
  screen.rerender(sheet({ name: 'Bordetella' }));
  // Checked before the new answer arrives: the status of Rabies must go as soon as the name
  // changes.
  expect(screen.queryByText('Up to date')).toBeNull();
  expect(await screen.findByText('We couldn’t load this history.')).toBeVisible();
  for (const told of ['Overdue', 'Last date given:', /^Dr\. /, 'LNP-204417']) {
    expect(screen.queryByText(told)).toBeNull();
  }

  // What preventive care has told stays true.
  screen.rerender(sheet({ name: 'Bordetella', care: { StatusColor: 'red', ReceivedDate: 'x' } }));
  // Red is not among the known colours, so it reads "Overdue". The dates stay away even so,
  // because they come from the failed history.
  expect(screen.getByText('Overdue')).toBeVisible();
  expect(screen.queryByText('Last date given:')).toBeNull();

  screen.rerender(sheet({ name: 'Bordetella' }));
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Due soon')).toBeVisible();
});

test('a vaccine that was never given has nothing to load', async () => {
  // The store is shared, so earlier tests have already asked; only a comparison with the count
  // before the render shows that nothing was added.
  const asked = (await requests(HISTORY)).length;
  render(sheet({ care: { Status: 'Missing' } }));
  expect(screen.getByText('Recommended')).toBeVisible();
  expect(screen.getByText('Never')).toBeVisible();
  expect(screen.queryByText('LNP-204417')).toBeNull();
  expect(await requests(HISTORY)).toHaveLength(asked);
});

// A colour from preventive care beats the word of the record: "PastDue" with green reads "Up to
// date". Whatever the sheet doesn't know, such as orange or no record at all, counts as "Overdue".
test.each([
  ['Current', undefined, 'Up to date'],
  ['DueSoon', undefined, 'Due soon'],
  ['PastDue', undefined, 'Overdue'],
  [undefined, undefined, 'Overdue'],
  ['Current', 'orange', 'Overdue'],
  ['PastDue', 'green', 'Up to date'],
])('a latest record that says %s, with care in %s, reads “%s”', async (Status, color, text) => {
  const latest = { Status, DateGiven: 'August 3, 2023', DateDue: '08/03/2024' };
  // The older year is served first, and one year is a number, the other a string; still 2023 has
  // to count as the latest. When it is empty, the sheet must not fall back on the "Current" of
  // 2021.
  await serve(
    { Year: 2021, Transactions: [{ Status: 'Current', DateGiven: 'May 5, 2021' }] },
    { Year: '2023', Transactions: Status ? [latest] : [] },
  );
  render(sheet({ care: color ? { StatusColor: color, ReceivedDate: 'Aug 3, 2023' } : undefined }));
  expect(await screen.findByText(text)).toBeVisible();
  expect(Boolean(screen.queryByText('Aug 3, 2023'))).toBe(Status !== undefined);
});
