/*
 * Stores a push message before the hook mounts and checks that it is handled only once the splash
 * is over, with the handler mocked so that nothing opens.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setIsSplashLoaded, setNotification } from '@/store/app/appSlice';
import type { Notification } from '@/store/notifications/types';
import { handleNotification } from '../push/handleNotification';
import { useNotificationRouting } from './useNotificationRouting';

jest.mock('../push/handleNotification');

test('a message that has started the app for a guest opens above the first page', () => {
  const notification = { CustomAction: 'navigate' } as Notification;
  store.dispatch(setNotification(notification));
  renderHook(useNotificationRouting, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(handleNotification).not.toHaveBeenCalled();
  // A guest isn't authorized, so the splash flag alone lets the message through; the second
  // effect, for clients waiting for pets, doesn't repeat it.
  act(() => void store.dispatch(setIsSplashLoaded(true)));
  expect(handleNotification).toHaveBeenCalledTimes(1);
});
