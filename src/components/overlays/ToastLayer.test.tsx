/*
 * Follows toasts from `showToast` to the screen, beside a sheet and without one. Mocked
 * announcements show what is said, and fake timers show how long a toast stays.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal, View } from 'react-native';
import { announce } from '@/platform/accessibility';
import { LRVBottomSheet } from './LRVBottomSheet';
import { showToast } from './showToast';
import { ToastLayer } from './ToastLayer';

jest.mock('@/platform/accessibility');
jest.useFakeTimers();

/**
 * An open sheet brings a `ToastLayer` of its own, so two are mounted then.
 */
const draw = (isSheetOpen: boolean) => (
  <View>
    <ToastLayer />
    <LRVBottomSheet title="Medication" visible={isSheetOpen} backDrop={jest.fn()}>
      <View />
    </LRVBottomSheet>
  </View>
);

test('a toast lies above the open sheet, is said, and outlives the sheet', () => {
  render(draw(true));
  const save = jest.fn();
  act(() => showToast('Keep it?', { showsFor: 500, action: { title: 'Save', onPress: save } }));
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('Keep it?')).toBeTruthy();
  // Only one of the two layers may draw the toast.
  expect(screen.getAllByText('Keep it?')).toHaveLength(1);
  expect(announce).toHaveBeenCalledWith('Keep it? Save');

  // The sheet takes its layer along, and the page's layer has to go on showing the toast with a
  // working button.
  screen.rerender(draw(false));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(save).toHaveBeenCalled();
  expect(screen.queryByText('Keep it?')).toBeNull();
});

test('a toast goes by itself, the last one after its own time', () => {
  render(draw(false));
  act(() => showToast('One', { showsFor: 500 }));
  act(() => void jest.advanceTimersByTime(400));
  act(() => showToast('Two', { showsFor: 500 }));
  // 800 ms have passed: the first toast's time ended at 500, but the second began at 400 and lasts
  // until 900.
  act(() => void jest.advanceTimersByTime(400));
  expect(screen.getByText('Two')).toBeTruthy();
  act(() => void jest.advanceTimersByTime(100));
  expect(screen.queryByText('Two')).toBeNull();
});
