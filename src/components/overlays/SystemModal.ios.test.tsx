/*
 * Checks how sheets on an iPhone take turns over time, with the clock moved by hand. It covers the
 * pause between two sheets, the urgent layer, repeated attempts to present a modal, and the wait
 * for something of the system's own. `modals` counts what is handed to the system, while `isOpen`
 * looks for a sheet's text in whatever layer it lies.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { aboveAll } from '@/platform/systemSheet';
import { LRVBottomSheet } from './LRVBottomSheet';

jest.useFakeTimers();
// What the last test left open has faded out.
beforeEach(() => void jest.runOnlyPendingTimers());

/**
 * The sheets stay mounted under the same keys, so a rerender changes only which are wanted and
 * which is urgent.
 */
const draw = (open: string[], urgent = '') => (
  <>
    {['First', 'Second', 'Failure'].map((name) => (
      <LRVBottomSheet
        key={name}
        title={name}
        visible={open.includes(name)}
        isUrgent={name === urgent}
        backDrop={jest.fn()}
      >
        <Text>{name}</Text>
      </LRVBottomSheet>
    ))}
  </>
);
const modals = () => screen.UNSAFE_queryAllByType(Modal);
const isOpen = (name: string) => !!screen.queryByText(name);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the next sheet opens once the closed one has faded out', () => {
  render(draw(['First']));
  screen.rerender(draw(['Second']));
  // The first has left the tree at once, but the second has to let the fade pass before it is
  // presented.
  expect(modals()).toHaveLength(0);
  wait(500);
  expect(screen.getByText('Second')).toBeTruthy();
});

test('the system never gets a second modal: what is urgent lies above the window', () => {
  render(draw(['First']));
  screen.rerender(draw(['First', 'Failure'], 'Failure'));
  expect(screen.getByText('Failure')).toBeTruthy();
  // The urgent sheet is drawn in a `FullWindowOverlay`, so it adds no `Modal`.
  expect(modals()).toHaveLength(1);
});

test('a sheet that the system has dropped is presented anew, and one that stands is left alone', () => {
  render(draw(['First']));
  const dropped = modals()[0].instance;
  // This is the time `SystemModal` allows for `onShow`. As that hasn't come, the key changes and a
  // new instance is mounted.
  wait(1500);
  const [modal] = modals();
  expect(modal.instance).not.toBe(dropped);

  // Once it is reported as shown, no further attempt is due; otherwise 5000 ms would bring three
  // more.
  act(() => modal.props.onShow());
  wait(5000);
  expect(modals()[0].instance).toBe(modal.instance);
});

test('no sheet lies below the photos: it comes back afterwards, if it is still wanted', async () => {
  render(draw(['First']));
  // Replaced by the promise's own `resolve` as soon as `show` runs, so the test decides when the
  // photos close.
  let answer = () => {};
  const show = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const seen: string[] = [];
  await act(async () => void aboveAll(show).then(() => seen.push('answered')));
  // The sheet goes first, and `show` isn't called until it has had time to fade.
  expect([isOpen('First'), show.mock.calls.length]).toEqual([false, 0]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(show).toHaveBeenCalledTimes(1);

  // Another one that is due meanwhile waits, too.
  screen.rerender(draw(['Second']));
  wait(5000);
  expect(modals()).toHaveLength(0);

  await act(async () => answer());
  // The caller has its answer already, while the waiting sheet holds back until the photos have
  // faded, too.
  expect([seen, modals().length]).toEqual([['answered'], 0]);
  wait(500);
  expect([isOpen('First'), isOpen('Second')]).toEqual([false, true]);
});
