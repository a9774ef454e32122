/*
 * Checks the app's two ciphers against Node's crypto module, so that the app's code isn't measured
 * by itself alone. The hand-off address is taken apart and deciphered as a receiver would do it.
 * The files of a remembered user are written by Node and read by the app.
 */
import { createCipheriv, createDecipheriv, pbkdf2Sync } from 'node:crypto';
import { setAppConfig } from '@/foundation/config';
import { decryptUserRememberMe, encryptUserDataToRedirect } from './rememberMe';
import { getEncryptedAuthorisedUrl } from './webHandOff';

const user = {
  Token: 'token',
  Key: 'key',
  UserName: 'Zoë',
  access_token: 'access',
  id_token: 'id',
  expires_in: 3600,
  scope: 'openid',
  token_type: 'Bearer',
  accountId: '7',
};

test('the chain’s web site can read who comes from the app', async () => {
  await setAppConfig(
    {
      api: {
        ENCRYPTION_KEY: 'sésame',
        API_BASE_URLS: { prod: 'https://www.lorvane.example/api/' },
      },
    },
    () => undefined,
  );
  const address = await getEncryptedAuthorisedUrl({ USER_INFO: user }, 'prod', '/my?a=b c');
  // The base loses its "api/", and the target stands in the address as given, with its "?" and
  // space. Without a match `cipher` is undefined and `Buffer.from` throws, which fails the test.
  const [, cipher] =
    /^https:\/\/www\.lorvane\.example\/Security\/LorvaneMobileAuthentication\/\?encryptedString=(.+)&url=\/my\?a=b c$/.exec(
      address,
    ) ?? [];

  const bytes = Buffer.from(cipher, 'base64');
  // The salt is the first 32 bytes of the message. The 48 derived bytes split into a 32-byte key
  // and a 16-byte initialization vector.
  const derived = pbkdf2Sync('sésame', bytes.subarray(0, 32), 150_000, 48, 'sha256');
  const decipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
  const text = Buffer.concat([decipher.update(bytes.subarray(32)), decipher.final()]);
  expect(text.toString('utf16le')).toBe('token:key:Zoë:access:id:3600:openid:Bearer:7');
});

// The guest has no token; the second user has one, but the environment has no entry among the base
// addresses.
test.each([
  ['a guest', null, 'prod'],
  ['an environment without an address', user, 'maintenance'],
])('%s gets no address', async (_, USER_INFO, environment) => {
  expect(await getEncryptedAuthorisedUrl({ USER_INFO }, environment, '/my')).toBe('');
});

describe('the file of a remembered user', () => {
  // Writes a file as `decryptUserRememberMe` expects it: two bytes for each character, enciphered,
  // in base64.
  const write = (text: string, digest: string) => {
    const derived = pbkdf2Sync('password', 'salt', 1000, 48, digest);
    const cipher = createCipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
    return cipher.update(text, 'utf16le', 'base64') + cipher.final('base64');
  };

  // The reader tries SHA-1 first, so the sha256 case passes only through its second attempt. The
  // password holds a colon because only " : " with its spaces parts the name from the secret.
  test.each(['sha1', 'sha256'])('is read when it was written with %s', async (digest) => {
    expect(
      await decryptUserRememberMe(write('ann@x.example : pa:ss', digest), 'password', 'salt'),
    ).toEqual({
      userName: 'ann@x.example',
      password: 'pa:ss',
    });
  });

  test('is ignored when damaged or for another password', async () => {
    const file = encryptUserDataToRedirect('ann : secret', 'password', 'salt');
    // With a fixed salt the same input gives the same file, so it can be compared whole.
    expect(file).toBe(write('ann : secret', 'sha1'));
    expect(await decryptUserRememberMe(file, 'other', 'salt')).toBeNull();
    expect(await decryptUserRememberMe('not base64!', 'password', 'salt')).toBeNull();
    // This file deciphers well, but its text has no " : " and so no secret.
    expect(await decryptUserRememberMe(write('ann', 'sha1'), 'password', 'salt')).toBeNull();
  });
});
