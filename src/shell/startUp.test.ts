/*
 * Checks that startUp answers by whether a configuration is stored, not by whether the service
 * replied.
 */
import { callFunction } from '@/platform/remoteFunctions';
import { remoteConfigEntry } from '@/platform/secureStore';
import { startUp } from './startUp';

jest.mock('@/platform/remoteFunctions', () => ({ callFunction: jest.fn() }));
jest.mock('@/foundation/theme/fonts', () => ({ loadFonts: async () => undefined }));

// The empty answer counts like the rejection: without an api in it, fetchConfiguration turns it
// into null.
test.each([
  ['without any configuration', () => Promise.reject(new Error('offline'))],
  ['with an empty one', async () => ({ data: {} })],
])('%s the app can’t go on', async (_, answer) => {
  jest.mocked(callFunction).mockImplementation(answer);
  await expect(startUp()).resolves.toBe(false);
});

test('with one from an earlier launch nobody waits for a service that hangs', async () => {
  await remoteConfigEntry.write('{}');
  // This promise never settles, so only the time limit can end the wait.
  jest.mocked(callFunction).mockReturnValue(new Promise(() => undefined));
  await expect(startUp()).resolves.toBe(true);
});
