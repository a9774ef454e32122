import { withServices } from '@/testing/withServices';
import { signIns } from '../../../services/data/accounts';
import { setIsLoggedOut } from '../app/appSlice';
import { resetPersist, setIsAuthorized, setLoggedInInfo } from '../app/persistSlice';
import { initEmailID, initLoginUser, initResetPassword, initValidateToken } from './requests';

const { store, answer, requests, mails, holdBack, switchTo } = withServices();

const persisted = () => store.getState().PERSIST_REDUCER;

const signIn = (emailaddress: string, password: string) =>
  answer((on) =>
    initLoginUser({
      LOGIN_INFO: { emailaddress, password },
      onSuccess: on('success'),
      onFailure: on('failure'),
    }),
  );

test('a sign-in keeps the whole reply; the screen lets the user in', async () => {
  store.dispatch(setIsLoggedOut(true));
  const [result, reply] = await signIn('extranet\\maya', signIns.maya.password);
  expect(result).toBe('success');
  expect(persisted()).toMatchObject({ USER_INFO: reply, IS_AUTHORIZED: false });
  expect(reply).toMatchObject({ UserEmail: signIns.maya.email, expires_in: 3600 });
  expect(store.getState().APP_REDUCER.IS_LOGGED_OUT).toBe(false);
});

test('a refused sign-in tells why; without an answer there is nothing to tell', async () => {
  const { email, password } = signIns.locked;
  store.dispatch(resetPersist());
  store.dispatch(setIsAuthorized(true));
  expect(await signIn(email, password)).toEqual([
    'failure',
    expect.objectContaining({ ValidUser: false, IsUserLockedOut: true }),
  ]);
  expect(persisted().IS_AUTHORIZED).toBe(false);

  for (const [status, reply, isToldByApp] of [
    [400, {}, false],
    [401, { ValidUser: false }, false],
    [429, undefined, true],
    [500, undefined, true],
  ]) {
    await switchTo('next', { path: 'validateUser', status });
    expect(await signIn(email, password)).toEqual(['failure', reply]);
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(isToldByApp);
  }
  for (const body of [null, false]) {
    await switchTo('next', { path: 'validateUser', body });
    expect(await signIn(email, password)).toEqual(['failure', {}]);
  }
  await switchTo('requests/clear');
  expect(await signIn(email, '')).toEqual(['failure', {}]);
  expect(await requests()).toEqual([]);
});

test('a late answer changes nothing for whoever has signed in meanwhile', async () => {
  const { email, password } = signIns.noah;
  const tell = jest.fn();
  const LOGIN_INFO = { emailaddress: email, password };
  const letGo = holdBack('validateUser');
  store.dispatch(initLoginUser({ LOGIN_INFO, onSuccess: tell, onFailure: tell }));
  store.dispatch(setLoggedInInfo({ USER_INFO: { UserName: 'maya' } }));
  await letGo();
  expect(persisted().USER_INFO).toEqual({ UserName: 'maya' });
  expect(tell).not.toHaveBeenCalled();
});

describe('a new password', () => {
  const login = () => store.getState().LOGIN_REDUCER;
  const link = (EMAIL_ID: string) =>
    answer((on) => initEmailID({ EMAIL_ID, onEmailSuccess: on('sent'), onFailure: on('failure') }));
  const validate = (TOKEN: string) =>
    answer((on) => initValidateToken({ TOKEN, onSuccess: on('valid'), onFailure: on('failure') }));
  const reset = (TOKEN: string, PASSWORD: string, isLinkChecked = true) =>
    answer((on) =>
      initResetPassword({
        TOKEN,
        PASSWORD,
        isLinkChecked,
        onResetPasswordSuccess: on('changed'),
        onResetPasswordError: on('failure'),
      }),
    );

  test('comes from a mailed link that counts once', async () => {
    const { email } = signIns.noah;
    const password = 'N3w #&%+ paws?';
    expect(await link('nobody@example.com')).toEqual(['sent', false]);
    expect(await link(email)).toEqual(['sent', true]);
    expect(login()).toMatchObject({ EMAIL_ID_EXIST: true, EMAIL_ID: email });

    const [mail] = await mails(email);
    const [, token] = mail.text.split('token=');
    expect(await validate(token)).toEqual(['valid', true]);
    expect(await reset(token, password)).toEqual(['changed', password]);
    // The link was good a moment ago: the line may have repeated the request.
    expect(await reset(token, password)).toEqual(['failure', { status: null }]);
    expect(await reset(token, password, false)).toEqual(['failure', { status: 200 }]);
    expect(await validate(token)).toEqual(['valid', false]);
    expect(login()).toMatchObject({ PASSWORD_CHANGED: false, TOKEN_VALIDITY: false });
    expect((await signIn(email, password))[0]).toBe('success');
  });

  test('is known to be set when the answer gets lost, for the link counts no more', async () => {
    await link(signIns.olivia.email);
    const [mail] = await mails(signIns.olivia.email);
    const [, token] = mail.text.split('token=');
    await switchTo('lose', { path: 'SecurityApi/ResetPassword', arrives: false });
    expect(await reset(token, 'N3w#Paws&1')).toEqual(['failure', { status: null }]);
    await switchTo('lose', { path: 'SecurityApi/ResetPassword' });
    expect(await reset(token, 'N3w#Paws&1')).toEqual(['changed', 'N3w#Paws&1']);

    // A link that was never checked may have been used long ago, and the try refused.
    await switchTo('lose', { path: 'SecurityApi/ResetPassword' });
    expect(await reset(token, 'Better!Paws2', false)).toEqual(['failure', { status: null }]);
  });

  test('keeps the escapes that belong to its token', async () => {
    await switchTo('requests/clear');
    await validate('a%2Fb%20c');
    expect((await requests())[0].query).toEqual({ token: 'a%2Fb c' });
  });

  test('fails with a callback, so that no screen waits for ever', async () => {
    for (const path of ['SendReset', 'ValidateReset', 'ResetPassword']) {
      await switchTo('next', { path: `SecurityApi/${path}`, status: 500 });
    }
    expect(await link(signIns.maya.email)).toEqual(['failure']);
    expect(await validate('token')).toEqual(['failure']);
    expect((await reset('token', 'password'))[0]).toBe('failure');
  });
});
