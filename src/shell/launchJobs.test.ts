/*
 * Runs the launch jobs twice over the same encrypted file. In the first run the write of the
 * credentials fails and the file has to stay; in the second it succeeds, the credentials can be
 * read back and the file is removed.
 */
import { encryptUserDataToRedirect } from '@/foundation/device/rememberMe';
import { readRememberMeFile, removeRememberMeFile } from '@/platform/rememberMeFile';
import { credentialsEntry, remoteConfigEntry } from '@/platform/secureStore';
import { expectPrinted } from '@/testing/printed';
import { runLaunchJobs } from './launchJobs';

jest.mock('@/platform/rememberMeFile', () => ({
  readRememberMeFile: jest.fn(),
  removeRememberMeFile: jest.fn(),
}));

test('an old file with credentials goes only once they are stored', async () => {
  // The stored config has only an api part, so installChat finds no domain and prints this.
  expectPrinted('Failed to intialze helpshift');
  const api = { REMEMBER_ME_ENC_KEY: 'key', SALT_KEY: 'salt and pepper' };
  await remoteConfigEntry.write(JSON.stringify({ api }));
  const file = encryptUserDataToRedirect(
    'ana : Happy!Paws1',
    api.REMEMBER_ME_ENC_KEY,
    api.SALT_KEY,
  );
  jest.mocked(readRememberMeFile).mockResolvedValue(file as never);

  // Rejects a single time; the second run gets through to the write that was there before the spy.
  jest.spyOn(credentialsEntry, 'write').mockRejectedValueOnce(new Error('locked'));
  await runLaunchJobs();
  expect(removeRememberMeFile).not.toHaveBeenCalled();

  await runLaunchJobs();
  await expect(credentialsEntry.read()).resolves.toEqual({
    username: 'ana',
    password: 'Happy!Paws1',
  });
  expect(removeRememberMeFile).toHaveBeenCalledTimes(1);
});
