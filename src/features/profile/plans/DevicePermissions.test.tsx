/*
 * Runs the device permissions screen against a pretend phone and checks that its list follows that
 * phone. The mocked permission check reads a shared record, and the mocked return to the app
 * collects listeners that the test calls itself. Changing the record and then calling the
 * listeners stands for a visit to the phone's settings.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onReturnToApp } from '@/platform/appState';
import { checkPermission, type PermissionState } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemSettings';
import { openStack } from '@/testing/openStack';
import DevicePermissions from './DevicePermissions';

jest.mock('@/platform/appState');
jest.mock('@/platform/permissions');
jest.mock('@/platform/pushMarketing');
jest.mock('@/platform/systemSettings');

const phone: Record<string, PermissionState> = {
  location: 'denied',
  camera: 'limited',
  microphone: 'blocked',
  notifications: 'granted',
};

/**
 * Takes the first word of each card's hint, which is Enabled or Disabled, in the order of the
 * cards.
 */
const shown = () =>
  screen
    .getAllByRole('button', { name: /services|access|notifications/ })
    .map(({ props }) => props.accessibilityHint.split(' ')[0]);

test('the list follows the phone, whose settings change it', async () => {
  const listeners = new Set<() => void>();
  jest.mocked(onReturnToApp).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  jest.mocked(checkPermission).mockImplementation(async (permission) => phone[permission]);
  await openStack('DevicePermissions', { screens: { DevicePermissions }, beyond: [] });
  // A limited camera counts as enabled, so denied, limited, blocked and granted give Disabled,
  // Enabled, Disabled, Enabled.
  await waitFor(() => expect(shown()).toEqual(['Disabled', 'Enabled', 'Disabled', 'Enabled']));

  fireEvent.press(screen.getByRole('button', { name: 'Camera access' }));
  await screen.findByText('Please tap below to disable camera access.');
  fireEvent.press(screen.getByRole('button', { name: 'Update settings' }));
  await waitFor(() => expect(openAppSettings).toHaveBeenCalledTimes(1));

  // Changes the very object that the mock reads, so the next check sees the new states. Location
  // stays denied.
  Object.assign(phone, { camera: 'blocked', microphone: 'granted', notifications: 'blocked' });
  // The copy keeps a listener that is added during the loop from being called in the same round.
  await act(async () => [...listeners].forEach((comeBack) => comeBack()));
  await waitFor(() => expect(shown()).toEqual(['Disabled', 'Disabled', 'Enabled', 'Disabled']));
});
