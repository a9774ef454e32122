/*
 * Mounts sheets with a mock in place of their owner and checks which ones are on screen as they
 * are wanted, closed, stacked, nested or left behind on a page. The mock only counts requests to
 * close, so a sheet goes away when a test rerenders it with `visible` false. The texts inside the
 * sheets tell which are open and in what order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { openStack } from '@/testing/openStack';
import { LRVBottomSheet } from './LRVBottomSheet';

const backDrop = jest.fn();
const sheet = (name: string, visible: boolean, more = {}) => (
  <LRVBottomSheet key={name} title={name} visible={visible} backDrop={backDrop} {...more}>
    <Text>{name}</Text>
  </LRVBottomSheet>
);
/**
 * The pattern matches each text that isn't empty, in tree order, so comparing with an array checks
 * the order of the sheets too. A sheet's `title` is a label here, not a text, and isn't found.
 */
const shown = () => screen.queryAllByText(/./).map(({ children }) => children[0]);

test('the sheet asks its owner to close it, whichever way, but not by a double tap', () => {
  jest.useFakeTimers();
  render(sheet('Dates', true));
  // This press comes right after opening, as the second half of a double tap would, and must not
  // reach the owner. A second later the same press counts.
  fireEvent.press(screen.getByTestId(tID('calloutDropsheet')));
  expect(backDrop).not.toHaveBeenCalled();

  act(() => void jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByTestId(tID('calloutDropsheet')));
  fireEvent.press(screen.getByRole('button', { name: 'Close sheet' }));
  // One call from the backdrop and one from the button; had the early press counted, there would
  // be three.
  expect(backDrop).toHaveBeenCalledTimes(2);

  screen.rerender(sheet('Dates', false));
  expect(screen.toJSON()).toBeNull();
});

test('of several sheets one is open, and the next follows it', () => {
  const draw = (...open: string[]) => (
    <>{['First', 'Second', 'Third'].map((name) => sheet(name, open.includes(name)))}</>
  );
  render(draw('First', 'Second', 'Third'));
  expect(shown()).toEqual(['First']);

  // The second sheet is given up while it still waits, so its place in the queue must go with it:
  // when the first closes, the turn passes straight to the third.
  screen.rerender(draw('First', 'Third'));
  screen.rerender(draw('Third'));
  expect(shown()).toEqual(['Third']);
});

test('an urgent sheet lies above the open one, and others wait for both', () => {
  const draw = (open: string[]) => (
    <>
      {sheet('Form', open.includes('Form'))}
      {sheet('Failure', open.includes('Failure'), { isUrgent: true })}
      {sheet('Help', open.includes('Help'))}
    </>
  );
  render(draw(['Form']));
  screen.rerender(draw(['Form', 'Failure', 'Help']));
  expect(shown()).toEqual(['Form', 'Failure']);
  // Closing the form isn't enough for the help sheet, because the urgent one is still open.
  screen.rerender(draw(['Failure', 'Help']));
  expect(shown()).toEqual(['Failure']);
  screen.rerender(draw(['Help']));
  expect(shown()).toEqual(['Help']);
});

test('what opens within a sheet belongs to it', () => {
  render(
    <LRVBottomSheet title="Birthday" visible backDrop={backDrop}>
      {sheet('Calendar', true)}
    </LRVBottomSheet>,
  );
  // The inner sheet doesn't queue behind the outer one, which stays open and would keep it
  // waiting.
  expect(shown()).toEqual(['Calendar']);
});

test('a page’s sheet is seen while the page is in front', async () => {
  await openStack('Home', {
    screens: { Home: () => sheet('Failure', true) },
    beyond: ['MySchedule'],
  });
  expect(shown()).toEqual(['Failure']);
  // `visible` stays true throughout; only the page's loss and return of focus hides the sheet and
  // brings it back.
  await act(async () => goTo('MySchedule'));
  expect(shown()).toEqual([]);
  await act(async () => goBack());
  expect(shown()).toEqual(['Failure']);
});
