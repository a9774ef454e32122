/*
 * Runs usePushSync against the real store, with the phone's permission, the return to the app and
 * the push service mocked. One mounted hook goes through granted, blocked and a failed check, so
 * the call counts add up from step to step.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { onReturnToApp } from '@/platform/appState';
import { checkPermission } from '@/platform/permissions';
import { disablePush, enablePush } from '@/platform/pushMarketing';
import { store } from '@/store';
import { usePushSync } from './usePushSync';

jest.mock('@/platform/appState');
jest.mock('@/platform/permissions');
jest.mock('@/platform/pushMarketing');

const isOn = () => store.getState().PERSIST_REDUCER.PUSH_NOTIFICATION_ENABLED;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('push messages follow what the phone allows, also after a visit to its settings', async () => {
  const stop = jest.fn();
  const onSynced = jest.fn();
  jest.mocked(onReturnToApp).mockReturnValue(stop);
  jest.mocked(checkPermission).mockResolvedValue('granted');
  const { unmount } = renderHook(() => usePushSync(onSynced), { wrapper });
  await waitFor(() => expect(onSynced).toHaveBeenLastCalledWith(true));
  expect(isOn()).toBe(true);
  expect(enablePush).toHaveBeenCalledTimes(1);

  // The hook hands its sync to onReturnToApp; calling that listener plays the user's return.
  const [comeBack] = jest.mocked(onReturnToApp).mock.lastCall!;
  jest.mocked(checkPermission).mockResolvedValue('blocked');
  comeBack();
  await waitFor(() => expect(onSynced).toHaveBeenLastCalledWith(false));
  expect(isOn()).toBe(false);
  expect(disablePush).toHaveBeenCalledTimes(1);

  // A check that fails says nothing about the permission, so the hook stops before it touches the
  // store or the push service: the third check leaves onSynced at two calls.
  jest.mocked(checkPermission).mockRejectedValue(new Error('Nobody answers'));
  comeBack();
  await waitFor(() => expect(checkPermission).toHaveBeenCalledTimes(3));
  expect(onSynced).toHaveBeenCalledTimes(2);

  unmount();
  expect(stop).toHaveBeenCalled();
});
