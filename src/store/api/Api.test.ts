import NetInfo from '@react-native-community/netinfo';
import { API_URLS } from '@/foundation/tables/endpoints';
import { constants, INTERNET_OFFLINE_MESSAGE } from '@/foundation/tables/messages';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { callFunction } from '@/platform/remoteFunctions';
import { withServices } from '@/testing/withServices';
import { clientIds } from '../../../services/data/accounts';
import { setIsTestingServer, setToast } from '../app/appSlice';
import { resetPersist, setEnv } from '../app/persistSlice';
import { initTestServer } from '../app/requests';
import { setReschedule } from '../scheduling/slice';
import { Api } from '.';
import { answer } from './callApi';
import { changeMade, changeSent } from './openChanges';

const { store, signIn, holdBack, switchTo, requests, until } = withServices();

const { TOAST_MESSAGE } = constants;
const app = () => store.getState().APP_REDUCER;
const persisted = () => store.getState().PERSIST_REDUCER;
const schedule = () => store.getState().SCHEDULE_REDUCER;
const search = { url: API_URLS.GET_HOSPITAL_INFO, params: { latitude: 0, longitude: 0 } };

beforeEach(async () => {
  store.dispatch(resetPersist());
  store.dispatch(setToast({ show: false, message: '' }));
  await switchTo('requests/clear');
});

test.each([
  ['offline', { isConnected: false }, {}, INTERNET_OFFLINE_MESSAGE],
  ['perhaps offline', { isConnected: null }, {}, INTERNET_OFFLINE_MESSAGE],
  ['with a null value', { isConnected: true }, { params: { latitude: null } }, ''],
  ['with a missing value', { isConnected: true }, { params: { latitude: undefined } }, ''],
  ['with a missing value beside a body', {}, { params: { a: null }, data: { a: 1 } }, ''],
])('nothing is sent %s', async (_, network, more, message) => {
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: true, ...network } as never);
  await expect(Api({ ...search, ...more })).rejects.toEqual({});
  expect(app().TOAST_MESSAGE).toBe(message);
  expect(await requests()).toEqual([]);
});

test('values may be empty, and a body goes out alone', async () => {
  await Api({ url: API_URLS.GET_BREEDS, params: { zero: 0, no: false, text: '' } });
  await Api({ url: API_URLS.VALIDATE_USER, params: { a: 1 }, data: { Username: 'x' } });
  expect(await requests()).toMatchObject([
    { query: { zero: '0', no: 'false', text: '' } },
    { query: {}, body: { Username: 'x' } },
  ]);
});

test('each service gets its own headers, and only from who is signed in', async () => {
  const own = { Authorization: 'Bearer own' };
  const ask = async (url: (typeof API_URLS)[keyof typeof API_URLS]) => {
    await switchTo('requests/clear');
    await switchTo('next', { path: url.URI });
    await Api({ url, headers: own });
    const { authorization, key, username, ...others } = (await requests())[0].headers;
    return [authorization, key, username?.trim(), others['ocp-apim-subscription-key']];
  };

  expect(await ask(API_URLS.GET_CLIENT)).toEqual(['Bearer own', undefined, undefined, undefined]);
  await signIn();
  const { Token, Key, id_token } = persisted().USER_INFO ?? {};
  const signed = [`Bearer ${Token}`, Key, 'extranet\\maya', undefined];
  expect(await ask(API_URLS.GET_CLIENT)).toEqual(signed);
  expect(await ask(API_URLS.GET_VCARE_APPOINTMENT_DETAILS)).toEqual(signed);
  expect(await ask(API_URLS.GET_BREEDS)).toEqual(['Bearer own', undefined, undefined, undefined]);
  expect(await ask(API_URLS.GET_PRECHECKIN_QUESTION)).toEqual([
    `Bearer ${id_token}`,
    undefined,
    undefined,
    'local-svx',
  ]);
  expect(await ask(API_URLS.GET_VCARE_APPOINTMENT_BYID)).toEqual([
    'Bearer own',
    undefined,
    undefined,
    'local-vcare',
  ]);
});

test('an expired sign-in ends the session with all that belongs to the user', async () => {
  await signIn();
  store.dispatch(setReschedule(true));
  await switchTo('expire');
  const params = { clientId: persisted().USER_INFO?.ClientGuid };
  const ask = Api({ url: API_URLS.GET_CLIENT, params, isQuiet: true });
  await expect(ask).rejects.toMatchObject({ status: 401 });
  expect(persisted()).toMatchObject({ USER_INFO: null, IS_AUTHORIZED: false });
  expect(app()).toMatchObject({ IS_LOGGED_OUT: true, SHOW_TOAST: false });
  expect(schedule().isReschedule).toBe(false);
});

describe('the login page tells who was signed out', () => {
  const ask = () =>
    Api({ url: API_URLS.GET_CLIENT, params: { clientId: clientIds.maya } }).catch(() => undefined);
  const lost = () => switchTo('lose', { path: 'GetClient' }).then(ask);
  const change = (kind: string, isDone: boolean) => () =>
    store.dispatch(isDone ? changeMade(kind) : changeSent({ kind, request: search }));
  const { MADE, UNSURE } = LoginTexts.LAST_CHANGE;

  test.each([
    ['nothing of changes long ago', [change('visit', true), ask], ''],
    ['that the last change is done', [change('pet', false), change('visit', true), lost], MADE],
    ['that nobody knows', [change('visit', true), change('pet', false)], UNSURE],
    ['nothing of one before others', [change('pet', false), change('visit', true), ask], ''],
  ])('%s', async (_, steps, words) => {
    await signIn();
    for (const step of steps) await step();
    await switchTo('expire');
    await ask();
    expect(app().SIGN_OUT_REASON).toBe(`${LoginTexts.YOUR_SESSION_EXPIRED} ${words}`.trim());
  });
});

test('a guest keeps the booking when a request is not allowed', async () => {
  store.dispatch(setReschedule(true));
  await switchTo('next', { path: 'GetHospitalinfo', status: 401 });
  await expect(Api(search)).rejects.toMatchObject({ status: 401 });
  expect(schedule().isReschedule).toBe(true);
});

test.each([202, 400, 500, 503])('a reply of status %i is a failure', async (status) => {
  await switchTo('next', { path: 'GetHospitalinfo', status, times: 2 });
  await expect(Api({ ...search, isQuiet: true })).rejects.toMatchObject({ status });
  expect(app().TOAST_MESSAGE).toBe('');
  await expect(Api(search)).rejects.toMatchObject({ status });
  expect(app().TOAST_MESSAGE).toBe(status === 202 ? '' : TOAST_MESSAGE);
});

test('ids are read in one case, lists without their gaps, and no name as an empty one', async () => {
  const id = 'A7D0C3B1-52E4-4C8E-8F10-3B9A6C2D4E01';
  const other = { MeetingID: id, Note: null };
  const names = { Name: null, PatientName: null };
  const body = [null, { Patient: { PatientId: id, ...names }, appointmentID: id, ...other }];
  await switchTo('next', { path: 'GetHospitalinfo', body });
  const plain = id.toLowerCase();
  expect((await answer(search)).data).toEqual([
    { Patient: { PatientId: plain, Name: '', PatientName: '' }, appointmentID: plain, ...other },
  ]);
});

test('without any reply the app says so, and the caller gets no data', async () => {
  store.dispatch(setEnv('nowhere'));
  const result = await Api(search);
  store.dispatch(setEnv('prod'));
  expect(result).toMatchObject({ status: null });
  expect(result).not.toHaveProperty('data');
  expect(app()).toMatchObject({ SHOW_TOAST: true, TOAST_MESSAGE });
});

test.each([
  ['once, however many pages have asked before', {}, false],
  ['again to whoever has pressed "Save" before', { isChange: true }, true],
])('one outage is told %s', async (_, more, isTold) => {
  const lose = () => switchTo('lose', { path: 'GetHospitalinfo', arrives: false });
  const letGo = holdBack('longitude=1');
  await lose();
  const late = Api({ ...search, ...more, params: { latitude: 1, longitude: 1 } });
  await lose();
  await Api(search);
  expect(app().SHOW_TOAST).toBe(true);
  store.dispatch(setToast({ show: false, message: '' }));
  await letGo();
  expect(await late).toMatchObject({ status: null });
  expect(app().SHOW_TOAST).toBe(isTold);

  await lose();
  await Api(search);
  expect(app().SHOW_TOAST).toBe(true);
});

test.each([
  ['a question', 20, {}],
  ['a change', 60, { isChange: true }],
])('%s that isn’t answered leaves the line to others after %i seconds', async (_, limit, more) => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  const reply = Api({ ...search, ...more, isQuiet: true });
  const isGivenUp = () => fetching.mock.lastCall?.[1]?.signal?.aborted;
  await jest.advanceTimersByTimeAsync(limit * 1000 - 1);
  expect(isGivenUp()).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(isGivenUp()).toBe(true);
  expect(await reply).toMatchObject({ status: null });
  jest.useRealTimers();
});

test.each([
  ['may take a slow line more than 20 seconds', {}, { data: [] }],
  ['has to come whole within the caller’s limit', { timeLimit: 20_000 }, { status: null }],
])('a long answer that has begun %s', async (_, limit, result) => {
  jest.useFakeTimers();
  const after = <T>(seconds: number, value: T) =>
    new Promise<T>((resolve) => setTimeout(resolve, seconds * 1000, value));
  const response = { status: 200, text: () => after(15, '[]') } as Response;
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(after(15, response));
  const reply = Api({ ...search, ...limit });
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await reply).toMatchObject(result);
  jest.useRealTimers();
});

test.each(['{"Preferr', '<!doctype html><title>Welcome to our hotel</title>'])(
  '%s is no answer',
  async (text) => {
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(text));
    expect(await Api(search)).toMatchObject({ status: null });
  },
);

test('a function of the cloud that fails opens no error sheet, and begins no maintenance', async () => {
  const reply = new Response('The dog ate our website', { status: 503 });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(reply);
  await expect(callFunction('appUpgrade', {})).rejects.toThrow('503');
  expect(app()).toMatchObject({ SHOW_TOAST: false, APP_IS_UNDER_MAINTENANCE: false });
});

test('maintenance signs out, and only an answer of the services ends it', async () => {
  const probe = async () => {
    store.dispatch(setIsTestingServer(true));
    store.dispatch(initTestServer({ latitude: 0, longitude: 0 }));
    await until(({ APP_REDUCER }) => !APP_REDUCER.IS_TESTING_SERVER);
    return app().APP_IS_UNDER_MAINTENANCE;
  };
  await signIn();
  store.dispatch(changeSent({ kind: 'pet', request: search }));
  await switchTo('maintenance', { on: true });
  await expect(Api({ ...search, isQuiet: true })).rejects.toMatchObject({ status: 503 });
  expect(app()).toMatchObject({ APP_IS_UNDER_MAINTENANCE: true, IS_LOGGED_OUT: true });
  expect(app().SHOW_TOAST).toBe(false);
  expect(persisted().USER_INFO).toBeNull();

  expect(await probe()).toBe(true);
  await switchTo('maintenance', { on: false });
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
  expect(await probe()).toBe(true);
  expect(await probe()).toBe(false);
  // After the maintenance the login page says this.
  expect(app().SIGN_OUT_REASON).toBe(LoginTexts.LAST_CHANGE.UNSURE);
});
