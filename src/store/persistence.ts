import AsyncStorage from '@react-native-async-storage/async-storage';
import { rememberEnhancer, REMEMBER_REHYDRATED } from 'redux-remember';
import { userInfoEntry } from '@/platform/secureStore';
import type { OpenChanges } from './api/openChanges';
import { persistSlice, type PersistState } from './app/persistSlice';
import { clientOf, isOver, writeChanges } from './lastingChanges';
import type { UserInfo } from './signin/types';
import type { RootState } from './slices';

const PERSISTED = ['PERSIST_REDUCER', 'PN_REDUCER', 'OPEN_CHANGES'];
const PREFIX = 'lorvane/';
const SIGN_IN_STATE = `${PREFIX}PERSIST_REDUCER`;

/**
 * What the secure store holds, so that only a new sign-in writes again. Unknown until it is read: a
 * phone's keychain may outlast the app that was removed.
 */
let storedUserInfo: string | null | undefined;

/** A sign-out must not be overtaken by the slower write of the sign-in before it. */
let lastWrite: Promise<unknown> = Promise.resolve();

/** Plain storage for the slices, but the sign-in reply with its tokens lives in the secure store. */
const driver = {
  async getItem(key: string) {
    const text = readable(await AsyncStorage.getItem(key).catch(() => null));
    if (text === null || key !== SIGN_IN_STATE) return text;
    const state = (JSON.parse(text) ?? {}) as PersistState;
    const signIn = state.IS_AUTHORIZED ? await readUserInfo() : null;
    // The profile on the disk may be that of a client who was signed in before.
    const USER_INFO = isOf(signIn, state.USER_PROFILE?.ClientID) ? signIn : null;
    return JSON.stringify({
      // An earlier version of the app may have stored a field empty, or not at all.
      ...persistSlice.getInitialState(),
      ...withoutEmpty(state),
      USER_INFO,
      // Without its tokens a sign-in is over.
      IS_AUTHORIZED: !!USER_INFO,
    });
  },
  async setItem(key: string, text: string) {
    if (key !== SIGN_IN_STATE) return AsyncStorage.setItem(key, text);
    const write = lastWrite.then(() => writeSignInState(text));
    lastWrite = write.catch(() => undefined);
    return write;
  },
};

const isOf = (signIn: UserInfo | null, clientId?: string) =>
  !clientId || signIn?.ClientGuid?.toLowerCase() === clientId.toLowerCase();

const withoutEmpty = (state: PersistState) =>
  Object.fromEntries(Object.entries(state).filter(([, value]) => value !== null));

async function readUserInfo(): Promise<UserInfo | null> {
  storedUserInfo = await userInfoEntry.read().catch(() => undefined);
  return JSON.parse(readable(storedUserInfo ?? null) ?? 'null');
}

/** In an order that leaves the client signed out if a write fails, on a full phone for one. */
async function writeSignInState(text: string) {
  const { USER_INFO, ...rest } = JSON.parse(text) as PersistState;
  if (USER_INFO) await writeUserInfo(JSON.stringify(USER_INFO));
  try {
    await AsyncStorage.setItem(SIGN_IN_STATE, JSON.stringify(rest));
  } finally {
    if (!USER_INFO) await writeUserInfo(null);
  }
}

async function writeUserInfo(text: string | null) {
  if (text === storedUserInfo) return;
  await (text === null ? userInfoEntry.remove() : userInfoEntry.write(text));
  storedUserInfo = text;
}

/** An unreadable entry costs only its own slice. */
function readable(text: string | null) {
  try {
    return text !== null && typeof JSON.parse(text) === 'object' ? text : null;
  } catch {
    return null;
  }
}

export const persistence = rememberEnhancer(driver, PERSISTED, {
  prefix: PREFIX,
  serialize: (slice, name) =>
    name === 'OPEN_CHANGES' ? writeChanges(slice as OpenChanges) : JSON.stringify(slice),
  migrate({ PERSIST_REDUCER, OPEN_CHANGES, ...others }: RootState): RootState {
    const { tries, last } = OPEN_CHANGES;
    const own = tries.filter(
      ({ request }) => isOf(PERSIST_REDUCER.USER_INFO, clientOf(request)) && !isOver(request),
    );
    return { ...others, PERSIST_REDUCER, OPEN_CHANGES: { tries: own, last } };
  },
  // At once. By default the library goes by the clock, and waits for as long as that was set back.
  persistDebounce: 1,
  errorHandler: (error) => console.warn(error.message),
});

let announceRestored: (clientId?: string) => void;

/** The root waits for this before it draws. Gives the client whom the app has started with, if any. */
export const persistor = {
  restored: new Promise<string | undefined>((resolve) => (announceRestored = resolve)),
};

export const restoredListener =
  ({ getState }: { getState: () => RootState }) =>
  (next: (action: unknown) => unknown) =>
  (action: unknown) => {
    const result = next(action);
    if ((action as { type?: string }).type === REMEMBER_REHYDRATED) {
      announceRestored(getState().PERSIST_REDUCER.USER_INFO?.ClientGuid);
    }
    return result;
  };
