/*
 * Checks for each permission state whether the position may be used and which settings open.
 * Location services are on throughout, so the system settings must stay closed.
 */
import { checkPermission, type PermissionState } from '@/platform/permissions';
import { openAppSettings, openSystemSettings } from '@/platform/systemSettings';
import { isLocationAllowed, openPhoneSetting } from './locationPermission';

jest.mock('@/platform/location', () => ({ isLocationOn: async () => true }));
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn() }));
jest.mock('@/platform/systemSettings', () => ({
  openAppSettings: jest.fn(),
  openSystemSettings: jest.fn(),
}));

test.each<[PermissionState, boolean]>([
  ['granted', true],
  // A rough position finds no hospital: the user can make it exact.
  ['limited', false],
  ['blocked', false],
])('a permission that is %s: allowed %s, else the settings open', async (state, isAllowed) => {
  jest.mocked(checkPermission).mockResolvedValue(state);
  // Calls add up across the rows, so the count starts anew here; otherwise the 'blocked' row would
  // also count the opening from 'limited'.
  jest.mocked(openAppSettings).mockClear();
  expect(await isLocationAllowed()).toBe(isAllowed);
  await openPhoneSetting();
  expect(openAppSettings).toHaveBeenCalledTimes(isAllowed ? 0 : 1);
  expect(openSystemSettings).not.toHaveBeenCalled();
});
