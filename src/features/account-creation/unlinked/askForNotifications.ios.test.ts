import { checkPermission, requestPermission } from '@/platform/permissions';
import { askForNotifications } from './askForNotifications';

jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));

test.each([
  ['denied', 1],
  ['granted', 0],
  ['blocked', 0],
] as const)('asks only who can still decide: %s', async (state, times) => {
  jest.mocked(requestPermission).mockClear();
  jest.mocked(checkPermission).mockResolvedValue(state);
  await askForNotifications();
  expect(requestPermission).toHaveBeenCalledTimes(times);
});
