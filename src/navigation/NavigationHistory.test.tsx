/*
 * Checks that the history of pet pages and the navigation stack change together. One empty
 * component serves as several pages and hands its functions to variables of the module, so that a
 * test can act as the page itself would. What came of it is read from the root state's routes or
 * from the history.
 */
import { useRoute } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { openStack } from '@/testing/openStack';
import { useNavigationHistory } from './NavigationHistory';
import { navigationRef } from './navigationRef';
import type { RouteName } from './routes';
import { useOpenPetPage } from './useOpenPetPage';

/** The way on from each page that was open. */
const from: { [name in RouteName]?: ReturnType<typeof useOpenPetPage> } = {};
let history: ReturnType<typeof useNavigationHistory>;

function Page() {
  const { name } = useRoute<{ key: string; name: RouteName }>();
  const openPetPage = useOpenPetPage();
  const operations = useNavigationHistory();
  // Without a list of dependencies this runs after every render, so the tests call the latest
  // functions.
  useEffect(() => {
    from[name] = openPetPage;
    history = operations;
  });
  return null;
}

const pages = () => navigationRef.getRootState()?.routes;

beforeEach(() =>
  openStack('Home', {
    screens: { Home: Page, PetLabRecords: Page, ListTestLabResult: Page },
    beyond: ['PetVisitHistory'],
  }),
);

it('leaves the recorded pages in the stack as they are, with the new parameters above their own', async () => {
  const listLabs = { date: 'Mar 4, 2027', value: [] };
  await act(async () => from.Home?.('PetLabRecords', { referer: 5 }));
  await act(async () => from.PetLabRecords?.('ListTestLabResult', { listLabs }));
  const [records, results] = pages() ?? [];
  await act(async () => from.ListTestLabResult?.('PetVisitHistory', { referer: 2 }));

  // `PetLabRecords` came with referer 5 and now has 2, because new parameters are spread over a
  // page's own; `listLabs`, given with the second step, stays. The equal keys show that neither
  // page began anew.
  expect(pages()).toMatchObject([
    { key: records.key, name: 'PetLabRecords', params: { referer: 2, listLabs } },
    { key: results.key, name: 'ListTestLabResult', params: { referer: 2, listLabs } },
    { name: 'PetVisitHistory', params: { referer: 2 } },
  ]);
});

it('opens one page for two quick taps, and leaves the only one alone', async () => {
  await act(async () => {
    // Both calls run in one `act`, as two taps on the same page would; the first one counts.
    from.Home?.('PetLabRecords');
    from.Home?.('PetVisitHistory');
  });
  const opened = pages();
  expect(opened).toMatchObject([{ name: 'PetLabRecords' }]);
  await act(async () => from.PetLabRecords?.('PetLabRecords'));
  expect(pages()).toEqual(opened);
});

// In the first case the history still begins with `PetDetails`, so `restore` brings back `Home`,
// which is open. In the second it is empty by then, and `restore` leaves it so.
it.each([
  ['they are in front again', () => undefined, 'Home'],
  ['another has begun', () => history.clearNavigationHistory(), null],
])('a page above others leaves them their history, once %s', (_, leave, expected) => {
  act(() => {
    history.setHistoryScreen('Home');
    const restore = history.keepHistory('PetDetails');
    history.setHistoryScreen('PetDetails');
    leave();
    restore();
  });
  expect(history.getCurrentScreen()).toBe(expected);
});
