import { callFunction } from '@/platform/remoteFunctions';
import { remoteConfigEntry } from '@/platform/secureStore';
import { startUp } from './startUp';

jest.mock('@/platform/remoteFunctions', () => ({ callFunction: jest.fn() }));
jest.mock('@/foundation/theme/fonts', () => ({ loadFonts: async () => undefined }));

test('without any configuration the app can’t go on', async () => {
  jest.mocked(callFunction).mockRejectedValue(new Error('offline'));
  await expect(startUp()).resolves.toBe(false);
});

test('with one from an earlier launch nobody waits for a service that hangs', async () => {
  await remoteConfigEntry.write('{}');
  jest.mocked(callFunction).mockReturnValue(new Promise(() => undefined));
  await expect(startUp()).resolves.toBe(true);
});
