import { readText, removeText, writeText } from './vault';

/** Phones lose writes that overlap: all calls go one after another. */
let last: Promise<unknown> = Promise.resolve();

function inTurn<T>(call: () => Promise<T>): Promise<T> {
  const result = last.then(call);
  last = result.catch(() => undefined);
  return result;
}

const entry = (name: string) => ({
  read: () => inTurn(() => readText(name)),
  write: (text: string) => inTurn(() => writeText(name, text)),
  remove: () => inTurn(() => removeText(name)),
});

const remoteConfig = entry('lorvane.remote-config');

export const remoteConfigEntry = {
  read: remoteConfig.read,
  write: remoteConfig.write,
  /** A store that fails counts as empty: the app then says so, instead of waiting for ever. */
  exists: (): Promise<boolean> =>
    remoteConfig.read().then(
      (text) => text !== null,
      () => false,
    ),
};

export const userInfoEntry = entry('USER_INFO');

export interface Credentials {
  username: string;
  password: string;
}

const credentials = entry('credentials');

/** The name and password kept for signing in without typing. */
export const credentialsEntry = {
  read: async (): Promise<Credentials | null> => {
    const text = await credentials.read();
    return text === null ? null : (JSON.parse(text) as Credentials);
  },
  write: ({ username, password }: Credentials) =>
    credentials.write(JSON.stringify({ username, password })),
  remove: credentials.remove,
};
