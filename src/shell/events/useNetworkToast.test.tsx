/*
 * Catches the callback that the hook registers and calls it by hand with true, false and null,
 * reading from the store after each step whether a toast shows.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { onConnectionChange } from '@/platform/networkState';
import { store } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { useNetworkToast } from './useNetworkToast';

jest.mock('@/platform/networkState', () => ({ onConnectionChange: jest.fn() }));

test('a returned connection takes back that it was lost, and no other failure', () => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  renderHook(useNetworkToast, { wrapper });
  const [report] = jest.mocked(onConnectionChange).mock.lastCall!;
  const isShown = () => store.getState().APP_REDUCER.SHOW_TOAST;

  // This message isn't the offline one, so the connection's return must leave it.
  store.dispatch(setToast({ show: true, message: 'Something went wrong' }));
  report(true);
  expect(isShown()).toBe(true);

  report(false);
  // Null means neither lost nor returned: the offline toast stays until true arrives.
  report(null);
  expect(isShown()).toBe(true);
  report(true);
  expect(isShown()).toBe(false);
});
