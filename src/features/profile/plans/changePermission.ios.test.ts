/*
 * Goes through the ways in which a permission changes on iOS and compares what happened, in order.
 * The platform's alert, permissions and settings are mocked, and each mock but the plain check
 * writes a word into a list.
 */
import { DEVICE_PERMISSION_ITEMS } from '@/foundation/tables/devicePermissions';
import { ask } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemSettings';
import { changePermission } from './changePermission';

jest.mock('@/platform/alert');
jest.mock('@/platform/permissions');
jest.mock('@/platform/systemSettings');

// A row names only what differs from the defaults: off, 'denied' before and 'denied' as the
// answer. Location 'blocked' alone ends in an alert, where the camera goes to the settings.
test.each([
  { ptype: 'camera', isOn: true, calls: ['settings'] },
  { ptype: 'camera', answer: 'granted', calls: ['request'] },
  { ptype: 'camera', answer: 'blocked', calls: ['request', 'settings'] },
  { ptype: 'location', answer: 'denied', calls: ['request', 'settings'] },
  { ptype: 'location', answer: 'blocked', calls: ['request', 'alert'] },
  { ptype: 'notification', before: 'denied', answer: 'granted', calls: ['request'] },
  { ptype: 'notification', before: 'denied', answer: 'blocked', calls: ['request', 'settings'] },
  { ptype: 'notification', before: 'granted', calls: [] },
  { ptype: 'notification', before: 'blocked', calls: ['settings'] },
] as const)('iOS changes $ptype: $calls', async ({ ptype, calls, ...phone }) => {
  const done: string[] = [];
  // The row is spread last, so its values replace the defaults.
  const state = { isOn: false, before: 'denied', answer: 'denied', ...phone } as const;
  jest.mocked(ask).mockImplementation(() => void done.push('alert'));
  jest.mocked(openAppSettings).mockImplementation(async () => void done.push('settings'));
  // Leaves no mark in the list, so a notification granted before expects no calls at all.
  jest.mocked(checkPermission).mockResolvedValue(state.before);
  jest.mocked(requestPermission).mockImplementation(async () => {
    done.push('request');
    return state.answer;
  });
  const item = DEVICE_PERMISSION_ITEMS.find((each) => each.ptype === ptype)!;
  await changePermission({ ...item, status: state.isOn });
  expect(done).toEqual(calls);
});
