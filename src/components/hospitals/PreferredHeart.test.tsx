/*
 * Presses the heart inside a hospital's item and then fails the request by hand, to see the busy
 * state come and go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { LRVLocationItem } from './LRVLocationItem';

test('the heart can be tapped again after a failure', () => {
  // Returns the action without running it, so the request stays open until the test ends it.
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action) => action);
  render(
    <Provider store={store}>
      <LRVLocationItem hospitalId={1201} isLoggedInUser testID="hospital" />
    </Provider>,
  );
  const heart = () => screen.getByLabelText('Mark as preferred location.');
  fireEvent.press(heart());
  expect(heart()).toBeBusy();

  const { payload } = dispatch.mock.lastCall![0] as unknown as {
    payload: { hospitalId: number; onFailed: () => void };
  };
  expect(payload.hospitalId).toBe(1201);
  act(() => payload.onFailed());
  expect(heart()).not.toBeBusy();
});
