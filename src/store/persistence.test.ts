import AsyncStorage from '@react-native-async-storage/async-storage';
import { userInfoEntry } from '@/platform/secureStore';

const SIGN_IN = 'lorvane/PERSIST_REDUCER';
const PUSH_LOG = 'lorvane/PN_REDUCER';

/** A fresh start of the store over what the device holds. */
async function launch() {
  let started!: typeof import('./index');
  let actions!: typeof import('./app/persistSlice');
  jest.isolateModules(() => {
    started = jest.requireActual('./index');
    actions = jest.requireActual('./app/persistSlice');
  });
  await started.persistor.restored;
  return { store: started.default, ...actions };
}

/** Changes are written a moment later. */
const written = () => new Promise((resolve) => setTimeout(resolve, 300));

beforeEach(() => AsyncStorage.clear());

it('keeps the sign-in over a restart, its tokens out of plain storage', async () => {
  const first = await launch();
  first.store.dispatch(first.setLoggedInInfo({ USER_INFO: { Token: 'secret-token', Key: 'k' } }));
  first.store.dispatch(first.setIsAuthorized(true));
  await written();
  expect(await AsyncStorage.getItem(SIGN_IN)).not.toContain('secret-token');

  const second = await launch();
  expect(second.store.getState().PERSIST_REDUCER).toMatchObject({
    IS_AUTHORIZED: true,
    USER_INFO: { Token: 'secret-token' },
  });

  second.store.dispatch(second.resetPersist());
  await written();
  expect(await userInfoEntry.read()).toBeNull();
});

it('loses only the slice whose entry is unreadable', async () => {
  await AsyncStorage.setItem(PUSH_LOG, '{"broken');
  await AsyncStorage.setItem(SIGN_IN, JSON.stringify({ onBoardinDone: true }));
  const { store } = await launch();
  expect(store.getState().PERSIST_REDUCER.onBoardinDone).toBe(true);
  expect(store.getState().PN_REDUCER).toBeDefined();
});

it('signs out a user whose tokens are gone', async () => {
  await AsyncStorage.setItem(SIGN_IN, JSON.stringify({ IS_AUTHORIZED: true }));
  const { store } = await launch();
  expect(store.getState().PERSIST_REDUCER.IS_AUTHORIZED).toBe(false);
});
