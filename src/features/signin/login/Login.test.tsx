import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import * as analytics from '@/platform/analytics';
import { askForBiometrics, queryBiometrics } from '@/platform/biometrics';
import { credentialsEntry } from '@/platform/secureStore';
import { endSession } from '@/store/app/endSession';
import {
  resetPersist,
  setBiometricAuth,
  setBiometricCheck,
  setBiometricEnabledStatus,
  setReferer,
  setRememberMe,
  setSkipBiometricAuth,
} from '@/store/app/persistSlice';
import { setPasswordChanged } from '@/store/signin/slice';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../../services/data/accounts';
import Login from './Login';
import { UNSEEN_PASSWORD } from './unseenPassword';

jest.mock('@/platform/biometrics', () => ({
  queryBiometrics: jest.fn(),
  askForBiometrics: jest.fn(),
}));

const { store, holdBack, switchTo, requests } = withServices();
const persisted = () => store.getState().PERSIST_REDUCER;
const { email, password } = signIns.maya;
const kept = { username: email, password };

beforeEach(async () => {
  await credentialsEntry.remove();
  store.dispatch(setRememberMe(false));
  store.dispatch(setBiometricAuth(false));
  store.dispatch(setSkipBiometricAuth(false));
  store.dispatch(setBiometricEnabledStatus(false));
  store.dispatch(resetPersist());
  jest.mocked(queryBiometrics).mockResolvedValue({ available: true, biometryType: 'Biometrics' });
  jest.mocked(askForBiometrics).mockReset().mockResolvedValue({ success: true });
});

const open = () =>
  openStack('Login', { screens: { Login }, beyond: ['HaveWeMet', 'MigratedUser'] });

function logIn(name: string, secret: string) {
  fireEvent.changeText(screen.getByTestId(tID('login/email')), name);
  fireEvent.changeText(screen.getByTestId(tID('login/password')), secret);
  fireEvent.press(screen.getByTestId(tID('login/button')));
}

test('a password that is filled in together with the name stays, whichever comes first', async () => {
  await open();
  act(() => {
    fireEvent.changeText(screen.getByTestId(tID('login/password')), password);
    fireEvent.changeText(screen.getByTestId(tID('login/email')), email);
  });
  expect(screen.getByDisplayValue(password)).toBeTruthy();
});

const isIn = () => waitFor(() => expect(persisted().IS_AUTHORIZED).toBe(true));

test('biometrics are offered before a user is let in, and keep what the services took', async () => {
  await open();
  logIn(email, password);
  fireEvent.press(await screen.findByText('Enable biometrics'));
  await isIn();
  expect(persisted()).toMatchObject({ BIOMETRIC_AUTH: true, IS_BIOMETRICS_CONFIRMED: true });
  expect(await credentialsEntry.read()).toEqual(kept);
});

test('who wants neither biometrics nor to be remembered leaves nothing on the phone', async () => {
  await credentialsEntry.write(kept);
  await open();
  logIn(email, password);
  fireEvent.press(await screen.findByText('No thanks'));
  await isIn();
  expect(persisted()).toMatchObject({ BIOMETRIC_AUTH: false, SKIP_BIOMETRIC_AUTH: true });
  expect(await credentialsEntry.read()).toBeNull();
});

test('right after the start a finger signs in with what is kept', async () => {
  await credentialsEntry.write(kept);
  store.dispatch(setBiometricAuth(true));
  store.dispatch(setReferer('welcome'));
  await open();
  await isIn();
  expect(askForBiometrics).toHaveBeenCalledTimes(1);
});

test('who no longer wants to be remembered is forgotten once signed in, not by a failed try', async () => {
  await credentialsEntry.write(kept);
  store.dispatch(setRememberMe(true));
  store.dispatch(setSkipBiometricAuth(true));
  await open();
  await waitFor(() =>
    expect(screen.getByTestId(tID('login/password'))).toHaveProp('value', UNSEEN_PASSWORD),
  );
  await press(tID('login/rememberme'));
  await switchTo('next', { path: 'validateUser', status: 500 });
  await press(tID('login/button'));
  await waitFor(() => expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true));
  // Services that break down don't say that the user's info is wrong.
  expect(screen.queryByText('Hmm...')).toBeNull();
  await press(tID('login/button'));
  await isIn();
  expect(persisted().REMEMBER_ME).toBe(false);
  await waitFor(async () => expect(await credentialsEntry.read()).toBeNull());
});

test('a kept password that no longer counts leaves the form, and the new one takes its place', async () => {
  await credentialsEntry.write({ ...kept, password: 'Old!Paws1' });
  store.dispatch(setRememberMe(true));
  store.dispatch(setSkipBiometricAuth(true));
  await open();
  const field = () => screen.getByTestId(tID('login/password'));
  await waitFor(() => expect(field()).toHaveProp('value', UNSEEN_PASSWORD));
  await press(tID('login/button'));
  await screen.findByText('Hmm...');
  expect(field()).toHaveProp('value', '');
  logIn(email, password);
  await isIn();
  expect(await credentialsEntry.read()).toEqual(kept);
});

test('a kept password stays when its account is locked, for it may be right', async () => {
  await credentialsEntry.write(kept);
  store.dispatch(setRememberMe(true));
  await open();
  const field = () => screen.getByTestId(tID('login/password'));
  await waitFor(() => expect(field()).toHaveProp('value', UNSEEN_PASSWORD));
  await switchTo('next', {
    path: 'validateUser',
    body: { ValidUser: false, IsUserLockedOut: true },
  });
  await press(tID('login/button'));
  await press('Tap to Close');
  expect(field()).toHaveProp('value', UNSEEN_PASSWORD);
  expect(await credentialsEntry.read()).toEqual(kept);
});

test('a kept password can’t be seen, and a mistyped one does not replace it', async () => {
  await credentialsEntry.write(kept);
  store.dispatch(setRememberMe(true));
  store.dispatch(setSkipBiometricAuth(true));
  await open();
  const field = () => screen.getByTestId(tID('login/password'));
  await waitFor(() => expect(field()).toHaveProp('value', UNSEEN_PASSWORD));
  expect(screen.queryByLabelText('Show Password')).toBeNull();

  fireEvent.changeText(field(), `${UNSEEN_PASSWORD}W`);
  expect(field()).toHaveProp('value', 'W');
  logIn(email, 'Wrong!Paws1');
  await screen.findByText(/something’s not quite right/);
  expect(await credentialsEntry.read()).toEqual(kept);
});

test('a late answer takes nobody away from what he does as a guest meanwhile', async () => {
  store.dispatch(setSkipBiometricAuth(true));
  await open();
  const letGo = holdBack('validateUser');
  logIn(email, password);
  await act(async () => goTo('HaveWeMet'));
  await letGo();
  expect(persisted()).toMatchObject({ USER_INFO: null, IS_AUTHORIZED: false });
});

test('a password that was changed by a link meanwhile doesn’t stay in the form', async () => {
  await open();
  const field = screen.getByTestId(tID('login/password'));
  await act(async () => fireEvent.changeText(field, password));
  await act(async () => void store.dispatch(setPasswordChanged({ PASSWORD_CHANGED: true })));
  expect(field).toHaveProp('value', '');
});

describe('on the phone of an owner who signs in by finger', () => {
  const noah = signIns.noah;
  const another = { username: noah.email, password: noah.password };

  beforeEach(async () => {
    await credentialsEntry.write(kept);
    store.dispatch(setBiometricAuth(true));
    store.dispatch(setBiometricEnabledStatus(true));
    store.dispatch(setBiometricCheck(true));
    await open();
  });

  test.each([
    ['declines', 'No thanks', false, { BIOMETRIC_AUTH: true, REMEMBER_ME: false }, kept],
    ['accepts', 'Enable biometrics', false, { BIOMETRIC_AUTH: true, REMEMBER_ME: false }, another],
    ['is remembered', 'No thanks', true, { BIOMETRIC_AUTH: false, REMEMBER_ME: true }, another],
  ])('another user %s', async (_, choice, ticks, settings, entry) => {
    if (ticks) fireEvent.press(screen.getByTestId(tID('login/rememberme')));
    logIn(noah.email, noah.password);
    fireEvent.press(await screen.findByText(choice));
    await isIn();
    expect(persisted()).toMatchObject(settings);
    expect(await credentialsEntry.read()).toEqual(entry);
  });

  test('a password that was changed on another phone is sent once, then asked for', async () => {
    await switchTo('requests/clear');
    await credentialsEntry.write({ ...kept, password: 'Old!Paws1' });
    const finger = () => fireEvent.press(screen.getByTestId(tID('login/fingerprint')));
    finger();
    await screen.findByText('Hmm...');
    finger();
    await screen.findByText(/Please enter your email and password/);
    expect(await requests('validateUser')).toHaveLength(1);
    await press('Okay');
    logIn(email, password);
    await isIn();
    expect(await credentialsEntry.read()).toEqual(kept);
  });

  test('the finger does not sign in another user', async () => {
    fireEvent.changeText(screen.getByTestId(tID('login/email')), noah.email);
    fireEvent.press(screen.getByTestId(tID('login/fingerprint')));
    await screen.findByText(/To use biometric sign-in/);

    // A lost connection has the page drawn anew, with the name that was typed.
    screen.unmount();
    store.dispatch(setReferer('welcome'));
    await open();
    await act(() => credentialsEntry.read());
    expect(screen.getByTestId(tID('login/email'))).toHaveProp('value', noah.email);
    expect(askForBiometrics).not.toHaveBeenCalled();
  });

  test('who does not switch biometrics on again can do so later', async () => {
    act(() => void store.dispatch(setBiometricEnabledStatus(false)));
    fireEvent.changeText(screen.getByTestId(tID('login/password')), password);
    fireEvent.press(screen.getByTestId(tID('login/fingerprint')));
    fireEvent.press(await screen.findByText('No thanks'));
    await isIn();
    expect(persisted().BIOMETRIC_AUTH).toBe(true);
    expect(await credentialsEntry.read()).toEqual(kept);
  });
});

test.each(['Enable biometrics', 'No thanks'])(
  '“%s” brings no ended sign-in back',
  async (answer) => {
    await open();
    logIn(email, password);
    await screen.findByText(answer);
    await act(async () => endSession());
    await press(answer);
    await waitFor(() => expect(persisted().BIOMETRIC_CHECK).toBe(true));
    expect(persisted().IS_AUTHORIZED).toBe(false);
  },
);

test('a finger that can’t be read leaves nobody half signed in', async () => {
  jest.mocked(askForBiometrics).mockResolvedValue({ success: false, error: 'lockout' });
  await open();
  logIn(email, password);
  fireEvent.press(await screen.findByText('Enable biometrics'));
  await waitFor(() => expect(askForBiometrics).toHaveBeenCalled());
  await waitFor(() => expect(persisted().USER_INFO).toBeNull());
  expect(persisted()).toMatchObject({ IS_AUTHORIZED: false, USER_PROFILE: null });
});

test.each([{ LoggedinFirstTime: true }, { IsUserLockedOut: true }, { ValidUser: false }])(
  'a token does not make a client of a user with %j',
  async (flags) => {
    await switchTo('requests/clear');
    await switchTo('next', {
      path: 'validateUser',
      body: { Token: 'x', ValidUser: true, ...flags },
    });
    await open();
    logIn(email, password);
    await waitFor(() => expect(store.getState().APP_REDUCER.HELD).toBeNull());
    expect(persisted()).toMatchObject({ USER_INFO: null, IS_AUTHORIZED: false });
    expect(await requests('GetClient')).toEqual([]);
  },
);

test('a start is reported once, however often the keyboard’s key is pressed', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await open();
  logIn(email, 'Wrong!Paws1');
  fireEvent(screen.getByTestId(tID('login/password')), 'submitEditing');
  await screen.findByText('Hmm...');
  expect(logEvent.mock.calls.filter(([tag]) => tag === 'Login_Start')).toHaveLength(1);
});
