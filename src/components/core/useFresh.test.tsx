/*
 * Counts how often useFresh loads while the user moves between pages, leaves the app and comes
 * back. The helpers play those events and NetInfo is told what to answer, so each count shows
 * which event caused a load. The last test joins useFresh with useLoad to see which words stay on
 * the screen.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { goTo, navigationRef } from '@/navigation';
import { noteLoaded } from '@/store/loaded';
import { comeBack } from '@/testing/comeBack';
import { openStack } from '@/testing/openStack';
import { useFresh } from './useFresh';
import { useLoad } from './useLoad';

const loadList = jest.fn();
const loadRecord = jest.fn();

/**
 * One load is due whenever the page comes to the front, the other only after a return to the app;
 * the pair of counts tells the two reasons apart.
 */
function Home() {
  useFresh(loadList);
  useFresh(loadRecord, false);
  return null;
}

const setConnected = (isConnected: boolean) =>
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected } as NetInfoState);
// The first test ends offline, so the connection is set anew before each test.
beforeEach(() => void setConnected(true));

const loads = () => [loadList, loadRecord].map((load) => load.mock.calls.length);

test('a page loads anew once the user has been away, also behind another page, and only with a connection', async () => {
  await openStack('Home', { screens: { Home }, beyond: ['Chat'] });
  expect(loads()).toEqual([1, 0]);
  await comeBack();
  expect(loads()).toEqual([2, 1]);

  await act(async () => goTo('Chat'));
  await comeBack();
  expect(loads()).toEqual([2, 1]);
  await act(async () => navigationRef.goBack());
  // The list was due for two reasons, the focus and the return, yet it goes from 2 to 3 only: the
  // load for the focus also counts for the return.
  expect(loads()).toEqual([3, 2]);

  await act(async () => goTo('Chat'));
  await act(async () => navigationRef.goBack());
  expect(loads()).toEqual([4, 2]);

  setConnected(false);
  await comeBack();
  expect(loads()).toEqual([4, 2]);
});

test('a new page loads what other pages have not loaded since the user has come back', async () => {
  const load = jest.fn();
  function Chat() {
    useFresh(load, false, 'pets');
    return null;
  }
  await openStack('Home', { screens: { Chat }, beyond: ['Home'] });
  noteLoaded('pets');
  await act(async () => goTo('Chat'));
  await act(async () => navigationRef.goBack());
  expect(load).not.toHaveBeenCalled();

  await comeBack();
  await act(async () => goTo('Chat'));
  expect(load).toHaveBeenCalledTimes(1);
  // The load may have been refused, or another pet was opened before the answer came.
  await act(async () => navigationRef.goBack());
  await act(async () => goTo('Chat'));
  expect(load).toHaveBeenCalledTimes(2);
});

test('an empty list keeps its words while it is loaded anew', async () => {
  const ask = jest.fn((onSuccess: () => void) => onSuccess());
  function Chat() {
    const [progress, load] = useLoad(ask);
    useFresh(load);
    return <Text>{progress}</Text>;
  }
  await openStack('Chat', { screens: { Chat }, beyond: [] });
  screen.getByText('loaded');
  // From here on no answer comes, so the word found below can only be left from the first load.
  ask.mockImplementation(() => undefined);
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(2);
  screen.getByText('loaded');
});
