import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { tID } from '@/foundation/theme/scaling';
import { askForBiometrics, queryBiometrics } from '@/platform/biometrics';
import { credentialsEntry } from '@/platform/secureStore';
import {
  resetPersist,
  setBiometricAuth,
  setBiometricEnabledStatus,
  setReferer,
  setRememberMe,
  setSkipBiometricAuth,
} from '@/store/app/persistSlice';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../../services/data/accounts';
import Login from './Login';

jest.mock('@/platform/biometrics', () => ({
  queryBiometrics: jest.fn(),
  askForBiometrics: jest.fn(),
}));

const { store, switchTo, requests } = withServices();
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

async function open() {
  render(
    <Provider store={store}>
      <Login />
    </Provider>,
  );
  await act(async () => {});
}

function logIn(name: string, secret: string) {
  fireEvent.changeText(screen.getByTestId(tID('login/email')), name);
  fireEvent.changeText(screen.getByTestId(tID('login/password')), secret);
  fireEvent.press(screen.getByTestId(tID('login/button')));
}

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

test('a mistyped password does not replace the kept one', async () => {
  await credentialsEntry.write(kept);
  store.dispatch(setRememberMe(true));
  await open();
  await waitFor(() =>
    expect(screen.getByTestId(tID('login/password'))).toHaveProp('value', password),
  );
  logIn(email, 'Wrong!Paws1');
  await screen.findByText(/something’s not quite right/);
  expect(await credentialsEntry.read()).toEqual(kept);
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
    await screen.findByTestId(tID('login/button'), { includeHiddenElements: true });
    expect(persisted()).toMatchObject({ USER_INFO: null, IS_AUTHORIZED: false });
    expect(await requests('GetClient')).toEqual([]);
  },
);
