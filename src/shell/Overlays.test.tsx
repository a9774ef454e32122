/*
 * Shows a toast and an alert to a signed-in client, then resets the stored state and expects both
 * to be gone. The two go by different ways: an effect's cleanup hides the toast, and a new `key`
 * mounts the alert host afresh.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showToast } from '@/components/overlays/showToast';
import { ask } from '@/platform/alert';
import { store } from '@/store';
import { resetPersist, setIsAuthorized } from '@/store/app/persistSlice';
import Overlays from './Overlays';

test('what a client was told and asked is not left to who signs in next', () => {
  // Both ways need `IS_AUTHORIZED` to change, so the client is signed in before the reset.
  store.dispatch(setIsAuthorized(true));
  render(
    <Provider store={store}>
      <Overlays />
    </Provider>,
  );
  act(() => showToast('Your report is saved.'));
  expect(screen.getByText('Your report is saved.')).toBeTruthy();
  act(() => ask({ title: 'May we know where you are?' }));
  expect(screen.getByText('May we know where you are?')).toBeTruthy();
  act(() => void store.dispatch(resetPersist()));
  expect(screen.queryByText('May we know where you are?')).toBeNull();
  expect(screen.queryByText('Your report is saved.')).toBeNull();
});
