/*
 * Walks through the settings screen in one test: the switch, the notice that follows it, the way
 * to the phone's settings, and the licenses. Permissions and system settings are mocked, while the
 * store and the navigation stack do their real work.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { checkPermission } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemSettings';
import { store } from '@/store';
import { openStack } from '@/testing/openStack';
import Licenses from './Licenses';
import Settings from './Settings';

jest.mock('@/platform/permissions');
jest.mock('@/platform/systemSettings');

const isOn = () => store.getState().PERSIST_REDUCER.PUSH_NOTIFICATION_ENABLED;

test('the push switch leads to the phone’s settings, which have the last word', async () => {
  // Must come before the screen opens, as the wait below relies on this answer to turn the stored
  // switch on.
  jest.mocked(checkPermission).mockResolvedValue('granted');
  await openStack('Settings', { screens: { Settings, Licenses }, beyond: [] });
  const pushSwitch = screen.getByTestId(tID('settings/push-notification-switch'));
  await waitFor(() => expect(isOn()).toBe(true));

  fireEvent(pushSwitch, 'valueChange', false);
  expect(isOn()).toBe(false);
  const words = 'Please go to your device settings to disable push notifications.';
  expect(screen.getByText(words)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Open settings'));
  expect(openAppSettings).toHaveBeenCalled();
  // Opening the settings must also take the notice away.
  expect(screen.queryByText(words)).toBeNull();

  // This row exists only in the Android variant of LicensesRow, so the test has to run with
  // Android files resolved.
  fireEvent.press(screen.getByLabelText('License Info'));
  fireEvent.press(await screen.findByLabelText(/^@babel\/runtime/));
  expect(screen.getByText(/Permission is hereby granted/)).toBeOnTheScreen();
});
