/*
 * Runs the account-creation requests against the test services and checks both what their
 * callbacks receive and what stays in CREATE_ACCOUNT_REDUCER. The helpers wrap a request in
 * answer, which gives the name of the callback followed by its arguments: ['success', false] is
 * onSuccess(false). Tests that need a known client begin with submit, because it leaves the
 * client's ID in the store for the requests after it.
 */
import { API_URLS } from '@/foundation/tables/endpoints';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { clientIds, newcomer, signIns } from '../../../services/data/accounts';
import { changeSent, kindOf } from '../api/openChanges';
import {
  initCheckClientIdExists,
  initCreateAppPreference,
  initCreateUserInfo,
  initEmailID,
  initFetchClientId,
  initFetchClientPetName,
  validateClientInfo,
} from './requests';
import {
  resetCreateAccount,
  setClientIdFromAPI,
  setClientPetName,
  setIncorrectAPIAttempts,
  setLorvaneClientIdFromUser,
} from './slice';
import type { ClientIdentity, ReachPreferences } from './types';

const { store, signIn, answer, requests, mails, holdBack, switchTo } = withServices();

const state = () => store.getState().CREATE_ACCOUNT_REDUCER;
const ownNumber = { maya: 'MYA4K21', ella: newcomer.clientNumber };
const password = 'N3w#Paws&1';

/** What the first screen does with a typed client number. */
function submit(LorvaneClientId: string, on: (name: string) => (...values: unknown[]) => void) {
  // The number must be in the store before the request goes out: initFetchClientId is given
  // callbacks only and takes the number from there.
  store.dispatch(setLorvaneClientIdFromUser({ LorvaneClientId }));
  store.dispatch(setClientPetName([]));
  return initCheckClientIdExists({
    CLIEND_ID: LorvaneClientId,
    onSuccess: on('success'),
    onError: on('failure'),
  });
}

/**
 * The defaults are the newcomer's own details, so a call without arguments passes the check and a
 * test overrides just the detail that should be wrong.
 */
const identify = (answers: Partial<ClientIdentity> = {}) =>
  answer((on) =>
    validateClientInfo({
      CLIENT_INFO: {
        petName: newcomer.petName,
        phoneNumber: '916-555-0177',
        zipCode: newcomer.zipCode,
        ...answers,
      },
      onSuccess: on('success'),
      onError: on('failure'),
    }),
  );

/**
 * ID, email and number are separate arguments, so that a test can combine one client's ID with
 * another's email.
 */
const createUser = (clientGUID: string, email = newcomer.email, accountNumber = ownNumber.ella) =>
  answer((on) =>
    initCreateUserInfo({
      USER_INFO: {
        userName: `extranet\\${email}`,
        password,
        clientGUID,
        accountNumber,
        emailOptIn: true,
      },
      onSuccess: on('success'),
      onError: on('failure'),
    }),
  );

/**
 * The client's ID is read when this is called, so submit has to be finished by then. The spread
 * comes last to let a test replace any value, even with null.
 */
const savePreferences = (more: Partial<ReachPreferences> = {}) =>
  answer((on) =>
    initCreateAppPreference({
      PREFERENCES: {
        ClientId: state().CLIENT_ID_FROM_API.ClientId,
        Email: newcomer.email,
        PhoneNumber: '916-555-0177',
        ConsentOffers: true,
        SMSOptIn: false,
        PhoneOptIn: false,
        ...more,
      },
      onSuccess: on('success'),
      onError: on('failure'),
    }),
  );

beforeEach(async () => {
  store.dispatch(resetCreateAccount());
  await switchTo('reset');
});

test('a client without an online account gets one and can sign in', async () => {
  expect(await answer((on) => submit(ownNumber.ella, on))).toEqual(['success', 'USER_EXIST']);
  const { ClientId } = state().CLIENT_ID_FROM_API;

  const loadNames = () =>
    answer((on) => initFetchClientPetName({ onSuccess: on('success'), onFailure: on('failure') }));
  // The prepared failure serves for one request: the same call fails first and succeeds right
  // after.
  await switchTo('next', { path: 'GetRandomPetNames', status: 500 });
  expect(await loadNames()).toEqual(['failure']);
  expect(await loadNames()).toEqual(['success']);
  expect(state().CLIENT_PET_NAME).toHaveLength(9);
  expect(state().CLIENT_PET_NAME).toContainEqual({
    label: 'Pepper',
    value: 'Pepper',
    testID: 'Pepper',
  });

  // A wrong pet name is still a success, with false: the check was answered, and the answer is no.
  // The failure callback is for checks that got no usable answer.
  expect(await identify({ petName: 'Rex' })).toEqual(['success', false]);
  expect(await identify()).toEqual(['success', true]);
  expect(await createUser(ClientId)).toEqual(['success', true]);
  expect(state().USER_INFO_FROM_API.IsUserCreated).toBe(true);
  expect(await savePreferences()).toEqual(['success', true]);

  await signIn({ userName: '', email: newcomer.email, password });
  expect(store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid).toBe(ClientId);

  // The second time both the number and the user are taken, but who knows the password is their owner:
  // the line may have repeated the request.
  expect(await answer((on) => submit(ownNumber.ella, on))).toEqual(['success']);
  // The third value is where the next test receives the account of an earlier try; here there is
  // none to report.
  expect(await createUser(ClientId)).toEqual(['success', true, undefined]);
  const stranger = await createUser(ClientId, signIns.maya.email);
  expect(stranger).toEqual(['failure', { status: 200 }]);
});

test('an account that an earlier try has made, unheard, is the one to sign in with', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  const { ClientId } = state().CLIENT_ID_FROM_API;
  await createUser(ClientId, 'ella@exmaple.com');
  const [{ body }] = await requests('CreateUser');
  const request = { url: API_URLS.GET_CREATE_USER, data: body as object };
  // Records the body that was really sent as a change still open, as if its answer had never been
  // heard. The kind is made from the address and the client's ID, so it belongs to this client
  // only.
  store.dispatch(changeSent({ kind: kindOf(request.url, ClientId), request }));
  // Another client's request must not be answered with the account recorded for the first one.
  const another = await createUser(clientIds.maya, signIns.maya.email, ownNumber.maya);
  expect(another).toEqual(['failure', { status: 200 }]);
  const account = expect.objectContaining({ userName: 'extranet\\ella@exmaple.com', password });
  // The email asked for now is the default one, yet the account handed back has the earlier,
  // misspelled address, since that is the one that exists. The store must hold it too, for the
  // sign-in that follows.
  expect(await createUser(ClientId)).toEqual(['success', true, account]);
  expect(state().CREATE_USER_INFO).toEqual(account);
});

test('an unknown number is refused; a failed check says nothing about it', async () => {
  const [result, failure] = await answer((on) => submit('NOBODY1', on));
  expect([result, failure]).toEqual(['failure', expect.objectContaining({ status: 404 })]);
  // The account check passes here and the look-up after it answers with nothing. Status 200 tells
  // that an answer came, but no client with it.
  await switchTo('next', { path: 'GetClientForValidate', body: null });
  expect(await answer((on) => submit(ownNumber.ella, on))).toEqual(['failure', { status: 200 }]);
  expect(state().CLIENT_ID_FROM_API.ClientId).toBe('');

  await switchTo('next', { path: 'CheckClientIdExists', status: 500 });
  // The first of the two requests fails, so the look-up is never started and the failure carries
  // no status: the number may well be valid.
  expect(await answer((on) => submit(ownNumber.ella, on))).toEqual(['failure', {}]);
});

test('a late answer for an earlier number changes nothing', async () => {
  const late = jest.fn();
  // Holds back only the request with this number, so the look-up for the other number can overtake
  // it.
  const letGo = holdBack('accountNumber=NOBODY1');
  store.dispatch(setLorvaneClientIdFromUser({ LorvaneClientId: 'NOBODY1' }));
  store.dispatch(initFetchClientId({ onSuccess: late, onError: late }));
  await answer((on) => submit(ownNumber.ella, on));
  const { ClientId } = state().CLIENT_ID_FROM_API;
  await letGo();
  expect(state().CLIENT_ID_FROM_API.ClientId).toBe(ClientId);
  expect(ClientId).not.toBe('');
  // The overtaken caller is still told, exactly once, but with an empty failure: a 404 would say
  // something about a number that no longer matters.
  expect(late.mock.calls).toEqual([[{}]]);
});

test('a look-up that fails leaves the client of the last one', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  const { ClientId } = state().CLIENT_ID_FROM_API;
  await switchTo('lose', { path: 'GetClientForValidate' });
  expect((await answer((on) => submit(ownNumber.ella, on)))[0]).toBe('failure');
  // The store keeps the earlier client, so a filled ClientId doesn't prove that the last look-up
  // succeeded; only the callback tells that.
  expect(state().CLIENT_ID_FROM_API.ClientId).toBe(ClientId);
});

test('an empty answer to an identity check is no answer', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  await switchTo('next', { path: 'ValidateclientDetails', body: null });
  expectPrinted('An empty answer');
  // The status is null here, unlike the 200 that an empty answer gives in the client look-up.
  expect(await identify()).toEqual(['failure', expect.objectContaining({ status: null })]);
});

test('of two identity checks only the newer one answers', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  const older = jest.fn();
  const CLIENT_INFO = { petName: 'Rex', phoneNumber: '916-555-0177', zipCode: '95618' };
  // Dispatched without waiting, so this check is still under way when identify starts the next
  // one.
  store.dispatch(validateClientInfo({ CLIENT_INFO, onSuccess: older, onError: older }));
  expect(await identify()).toEqual(['success', true]);
  // Neither callback of the older check runs, whereas an overtaken client look-up does get an
  // empty failure. A caller can't count on hearing from each check.
  expect(older).not.toHaveBeenCalled();
});

test('who was checked gets no other client’s account', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  const letGo = holdBack('ValidateclientDetails');
  const check = identify();
  // The client changes while the check is on its way. Its answer is about the former client, and
  // passing it on as true would open the way to an account for the wrong one.
  store.dispatch(setClientIdFromAPI({ ClientId: clientIds.maya }));
  await letGo();
  expect(await check).toEqual(['failure', {}]);
});

test('how to be reached is sent anew when nobody has answered', async () => {
  await answer((on) => submit(ownNumber.ella, on));
  // The first sending never reaches the service. As preferences can't be read back, sendAgain
  // sends them a second time, and that answer decides.
  await switchTo('lose', { path: 'SavePreferences', arrives: false });
  expect(await savePreferences()).toEqual(['success', true]);
});

test('nothing is sent while a value is missing', async () => {
  // The cast gets the null past the type checker. The request copies the preferences into its
  // params, where a missing value stops it before it is sent.
  expect(await savePreferences({ PhoneNumber: null as never })).toEqual(['failure', {}]);
  expect(await createUser(undefined as never)).toEqual(['failure', {}]);
  // Without a name, requests covers every path, so this also rules out a request to some other
  // service.
  expect(await requests()).toEqual([]);
});

test('the client number is mailed to a client who asks for it', async () => {
  const find = (EMAIL_ID: string) =>
    answer((on) =>
      initEmailID({ EMAIL_ID, onEmailSuccess: on('success'), onEmailError: on('failure') }),
    );
  expect(await find(signIns.maya.email)).toEqual(['success', true, true, true]);
  expect((await mails(signIns.maya.email))[0].text).toContain(ownNumber.maya);
  // An unknown address is an answer and not a failure: success is called, with false for all three
  // values.
  expect(await find('nobody@example.com')).toEqual(['success', false, false, false]);
  // The address is kept in the store although no client was found for it.
  expect(state()).toMatchObject({ CLIENT_EXIST: false, EMAIL_ID: 'nobody@example.com' });
  await switchTo('next', { path: 'ValidateClientByMail', status: 500 });
  expect(await find(signIns.maya.email)).toEqual([
    'failure',
    expect.objectContaining({ status: 500 }),
  ]);
});

test('the fourth failed attempt is dated', () => {
  store.dispatch(setIncorrectAPIAttempts(3));
  expect(state()).toMatchObject({ INCORRECT_ATTEMPTS: 3, ACCOUNTS_LOCKED_ON: '' });
  store.dispatch(setIncorrectAPIAttempts(4));
  // The pattern wants whole seconds and a numeric offset such as +02:00; a time with milliseconds
  // or ending in Z wouldn't match.
  expect(state().ACCOUNTS_LOCKED_ON).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/);
});
