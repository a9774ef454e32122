import AsyncStorage from '@react-native-async-storage/async-storage';
import { API_URLS, type Endpoint } from '@/foundation/tables/endpoints';
import { userInfoEntry } from '@/platform/secureStore';
import { expectPrinted } from '@/testing/printed';
import { changeSent } from './api/openChanges';
import type { UserInfo } from './signin/types';

const phone = jest.requireMock<typeof import('expo-secure-store')>('expo-secure-store');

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
  return { store: started.store, ...actions };
}

/** Changes are written a moment later. */
const written = () => new Promise((resolve) => setTimeout(resolve, 300));

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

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

it('forgets tokens that outlasted the removed app', async () => {
  await userInfoEntry.write(JSON.stringify({ Token: 'old-token', Key: 'k' }));
  const { store, setOnboardinDone } = await launch();
  store.dispatch(setOnboardinDone(true));
  await written();
  expect((await launch()).store.getState().PERSIST_REDUCER).toMatchObject({
    onBoardinDone: true,
    USER_INFO: null,
  });
});

it.each([{}, { LOCKED_ACCOUNT_DETAILS: null }])(
  'fills up what an earlier version stored, such as %j',
  async (lock) => {
    await AsyncStorage.setItem(SIGN_IN, JSON.stringify({ onBoardinDone: true, ...lock }));
    expect((await launch()).store.getState().PERSIST_REDUCER).toMatchObject({
      onBoardinDone: true,
      LOCKED_ACCOUNT_DETAILS: { INCORRECT_ATTEMPTS: 0 },
    });
  },
);

it('stays signed out when the write of the sign-in is slow', async () => {
  const { store, setLoggedInInfo, setIsAuthorized, resetPersist } = await launch();
  store.dispatch(resetPersist());
  await written();

  const write = phone.setItemAsync;
  jest.spyOn(phone, 'setItemAsync').mockImplementation(async (...entry) => {
    await written();
    return write(...entry);
  });
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setLoggedInInfo({ USER_INFO: { Token: 'slow-token', Key: 'k' } }));
  await new Promise((resolve) => setTimeout(resolve, 150));
  store.dispatch(resetPersist());
  for (let wait = 0; wait < 4; wait++) await written();

  expect(await userInfoEntry.read()).toBeNull();
  expect(await AsyncStorage.getItem(SIGN_IN)).toContain('"IS_AUTHORIZED":false');
});

it('stays signed out when the phone does not let go of the tokens', async () => {
  const { store, setLoggedInInfo, setIsAuthorized, resetPersist } = await launch();
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setLoggedInInfo({ USER_INFO: { Token: 'kept-token', Key: 'k' } }));
  await written();
  jest.spyOn(phone, 'deleteItemAsync').mockRejectedValue(new Error('locked'));
  expectPrinted('locked');
  store.dispatch(resetPersist());
  await written();
  const { IS_AUTHORIZED, USER_INFO } = (await launch()).store.getState().PERSIST_REDUCER;
  expect([IS_AUTHORIZED, USER_INFO]).toEqual([false, null]);
  jest.restoreAllMocks();
  await userInfoEntry.remove();
});

const client = { ClientGuid: 'a-1', Token: 'token' };

it('knows after a new start what the client was booking, but keeps no password', async () => {
  const first = await launch();
  const open = (url: Endpoint, data: object, wish?: object) =>
    first.store.dispatch(changeSent({ kind: url.URI, request: { url, data, wish } }));
  first.store.dispatch(first.setIsAuthorized(true));
  first.store.dispatch(first.setLoggedInInfo({ USER_INFO: client }));
  // Android reads no entry of more than two megabytes.
  const VISIT_HOSPITAL = { HospitalId: 1201, TimeSlotsForHospital: ['x'.repeat(2 ** 21)] };
  const passing = { VISIT_PLACE: { Latitude: 38.58 }, securityCode: 'secret' };
  open(API_URLS.MAKE_AN_APPOINTMENT, { ClientId: 'A-1' }, { VISIT_HOSPITAL, ...passing });
  const AppointmentStartTimeUnix = Date.now() / 1000 - 60;
  open(API_URLS.MAKE_AN_APPOINTMENT, { Appointments: [{ AppointmentStartTimeUnix }] });
  open(API_URLS.ADD_PET, { clientId: 'another' });
  open(API_URLS.CHANGE_PASSWORD, { NewPassword: 'secret' });
  await written();
  const kept = await AsyncStorage.getItem('lorvane/OPEN_CHANGES');
  expect(kept).not.toMatch(/secret|Latitude/);
  expect(kept!.length).toBeLessThan(2 ** 21);

  const { tries } = (await launch()).store.getState().OPEN_CHANGES;
  const wish = { VISIT_HOSPITAL: { HospitalId: 1201 } };
  expect(tries).toMatchObject([{ request: { data: { ClientId: 'A-1' }, wish } }]);
});

it('on a full phone a sign-out lasts, and the next client doesn’t get the record of the one before', async () => {
  const { store, setIsAuthorized, setLoggedInInfo, setProfile, resetPersist } = await launch();
  const signIn = (USER_INFO: UserInfo) => {
    store.dispatch(setIsAuthorized(true));
    store.dispatch(setLoggedInInfo({ USER_INFO }));
    return written();
  };
  const signedIn = async () => (await launch()).store.getState().PERSIST_REDUCER.USER_INFO;
  store.dispatch(setProfile({ ClientID: 'A-1' }));
  await signIn(client);
  expect(await signedIn()).toEqual(client);

  const disk = jest.mocked(AsyncStorage.setItem);
  const write = disk.getMockImplementation();
  disk.mockRejectedValue(new Error('full'));
  expectPrinted('full');
  store.dispatch(resetPersist());
  await written();
  expect(await signedIn()).toBeNull();
  await signIn({ ...client, ClientGuid: 'b-2' });
  expect(await signedIn()).toBeNull();
  disk.mockImplementation(write);
  await userInfoEntry.remove();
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

it('writes changes also when the phone’s clock has been set back', async () => {
  const { store, setOnboardinDone } = await launch();
  store.dispatch(setOnboardinDone(false));
  const now = Date.now() - 60 * 60_000;
  jest.useFakeTimers({ now, doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate'] });
  store.dispatch(setOnboardinDone(true));
  await written();
  jest.useRealTimers();
  expect(await AsyncStorage.getItem(SIGN_IN)).toContain('"onBoardinDone":true');
});
