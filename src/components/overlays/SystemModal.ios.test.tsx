import { act, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { LRVBottomSheet } from './LRVBottomSheet';

jest.useFakeTimers();
// What the last test left open has faded out.
beforeEach(() => void jest.runOnlyPendingTimers());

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
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the next sheet opens once the closed one has faded out', () => {
  render(draw(['First']));
  screen.rerender(draw(['Second']));
  expect(modals()).toHaveLength(0);
  wait(500);
  expect(screen.getByText('Second')).toBeTruthy();
});

test('the system never gets a second modal: what is urgent lies above the window', () => {
  render(draw(['First']));
  screen.rerender(draw(['First', 'Failure'], 'Failure'));
  expect(screen.getByText('Failure')).toBeTruthy();
  expect(modals()).toHaveLength(1);
});

test('a sheet that the system has dropped is presented anew, and one that stands is left alone', () => {
  render(draw(['First']));
  const dropped = modals()[0].instance;
  wait(1500);
  const [modal] = modals();
  expect(modal.instance).not.toBe(dropped);

  act(() => modal.props.onShow());
  wait(5000);
  expect(modals()[0].instance).toBe(modal.instance);
});
