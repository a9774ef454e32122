/*
 * Runs the entries of the secure store against a mocked phone store. The cases follow a text down
 * through the queue of calls and the splitting into parts, and then make single calls of the
 * phone's store fail. Entries keep their contents from one test to the next, so a test writes what
 * it needs first.
 */
import { credentialsEntry, remoteConfigEntry, userInfoEntry } from './secureStore';

const phone = jest.requireMock<typeof import('expo-secure-store')>('expo-secure-store');

const LIMIT = 2048;

afterEach(() => jest.restoreAllMocks());

// 3 × 2048 + 1 plain characters need four parts. The mixed text has 2,100 characters in 6,300
// bytes and is cut every 512 characters, which gives five parts.
it.each([
  ['one value', 'a'.repeat(LIMIT)],
  ['several values', 'a'.repeat(3 * LIMIT + 1)],
  ['letters of several bytes', 'é狗🐶'.repeat(700)],
  ['an empty text', ''],
])('keeps %s whole, within what the phone takes', async (_, text) => {
  const write = jest.spyOn(phone, 'setItemAsync');
  await userInfoEntry.write(text);
  await expect(userInfoEntry.read()).resolves.toBe(text);
  const sizes = write.mock.calls.map(([, value]) => Buffer.byteLength(value));
  // Even an empty text writes the record of its parts. Without this check, a spy that saw no call
  // would let the next line pass.
  expect(sizes).not.toEqual([]);
  expect(sizes.filter((size) => size > LIMIT)).toEqual([]);
});

it('answers calls in their order', async () => {
  const write = userInfoEntry.write('first'.repeat(1000));
  const first = userInfoEntry.read();
  void userInfoEntry.write('second');
  const second = userInfoEntry.read();
  void userInfoEntry.remove();
  // Only the first write is awaited: the queue alone must keep the later calls from overtaking
  // each other.
  await write;
  await expect(first).resolves.toBe('first'.repeat(1000));
  await expect(second).resolves.toBe('second');
  await expect(userInfoEntry.read()).resolves.toBeNull();
});

it('keeps the old text when a write breaks off, and goes on', async () => {
  await credentialsEntry.write({ username: 'ana', password: 'old' });
  // The first part fails, so the record under the entry's name isn't rewritten and still points to
  // the old batch.
  jest.spyOn(phone, 'setItemAsync').mockRejectedValueOnce(new Error('no space'));
  await expect(credentialsEntry.write({ username: 'ana', password: 'new' })).rejects.toThrow();
  await expect(credentialsEntry.read()).resolves.toEqual({ username: 'ana', password: 'old' });
});

it('writes over what can’t be read any more', async () => {
  await userInfoEntry.write('old');
  // The write's first step is reading the old record, so that is the call which fails here.
  jest.spyOn(phone, 'getItemAsync').mockRejectedValueOnce(new Error('key lost'));
  await userInfoEntry.write('new');
  await expect(userInfoEntry.read()).resolves.toBe('new');
});

it('counts a store that fails as one without a configuration', async () => {
  await remoteConfigEntry.write('{}');
  await expect(remoteConfigEntry.exists()).resolves.toBe(true);
  jest.spyOn(phone, 'getItemAsync').mockRejectedValue(new Error('locked'));
  await expect(remoteConfigEntry.exists()).resolves.toBe(false);
});
