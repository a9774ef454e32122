/*
 * Runs the password page inside a navigation stack and checks what it leaves behind: the persisted
 * store slice, the credentials kept on the phone, the route and the requests sent. Store, accounts
 * and service are shared by all the tests, so the setup puts them back to a known state and signs
 * maya in before a test arranges anything of its own. A test then sets up whose credentials the
 * phone keeps, opens the page and acts through labels and test IDs. Sending and signing out go on
 * after a press, which is why most outcomes are waited for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { queryBiometrics } from '@/platform/biometrics';
import { credentialsEntry } from '@/platform/secureStore';
import { endSession } from '@/store/app/endSession';
import {
  setBiometricAuth,
  setBiometricEnabledStatus,
  setLoginInfo,
  setRememberMe,
} from '@/store/app/persistSlice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../../services/data/accounts';
import ChangePassword from './ChangePassword';

// Jest hoists these mocks above the imports, so the page and the tests get the same mocked
// functions.
jest.mock('@/platform/biometrics', () => ({ queryBiometrics: jest.fn() }));
jest.mock('@/components/overlays/showToast', () => ({
  hideToast: jest.fn(),
  showToast: jest.fn(),
  useToast: jest.fn(),
}));

const { store, signIn, switchTo, requests } = withServices();
const { maya, noah } = signIns;
const persisted = () => store.getState().PERSIST_REDUCER;
/**
 * An entry is kept under the email, not the userName. The takeover tests below rely on that
 * difference to tell how a new entry was named.
 */
const keptFor = ({ email, password }: typeof maya) => ({ username: email, password });

beforeEach(async () => {
  await switchTo('reset');
  // By default the phone offers biometrics. A test about a phone without them overrides this after
  // the setup has run.
  jest.mocked(queryBiometrics).mockResolvedValue({ available: true, biometryType: 'Biometrics' });
  store.dispatch(setRememberMe(false));
  store.dispatch(setBiometricAuth(false));
  store.dispatch(setBiometricEnabledStatus(false));
  await credentialsEntry.remove();
  // Comes last, so that maya signs in to a reset service with the login flags off and no
  // credentials kept.
  await signIn();
});
afterEach(() => act(() => endSession()));

const open = () => openStack('ChangePassword', { screens: { ChangePassword }, beyond: ['Home'] });
const biometrics = () => screen.findByLabelText('Enable biometric login Switch');
/**
 * Makes the phone look as if the owner had switched biometric login on: their credentials are kept
 * and both flags are set. Call it before the page opens, so that the page finds this state.
 */
const ownedBy = async (owner: typeof maya) => {
  await credentialsEntry.write(keptFor(owner));
  store.dispatch(setBiometricAuth(true));
  store.dispatch(setBiometricEnabledStatus(true));
};

describe('signing in by finger', () => {
  test('its owner switches it off and on', async () => {
    await ownedBy(maya);
    await open();
    // Retried, because the switch can be on screen before it is shown as checked.
    await waitFor(async () => expect(await biometrics()).toBeChecked());
    fireEvent.press(await biometrics());
    await waitFor(() => expect(persisted().BIOMETRIC_AUTH).toBe(false));
    expect(persisted().SKIP_BIOMETRIC_AUTH).toBe(true);
    fireEvent.press(await biometrics());
    await screen.findByText('Biometric login enabled!');
    // Switching off and on again leaves the entry as it was, password included.
    expect(await credentialsEntry.read()).toEqual(keptFor(maya));
  });

  // The name kept depends on what was typed at sign-in. Nothing typed, or noah's email, gives
  // maya.userName, while maya's own email is kept as it is.
  test.each([
    ['without typing a name', '', maya.userName],
    ['after typing another’s name', noah.email, maya.userName],
    ['after typing their own', maya.email, maya.email],
  ])('another client takes it over with a sign-in of their own, %s', async (_, typed, name) => {
    await ownedBy(noah);
    store.dispatch(setLoginInfo({ emailaddress: typed }));
    store.dispatch(setRememberMe(true));
    await open();
    expect(await biometrics()).not.toBeChecked();
    fireEvent.press(await biometrics());
    await screen.findByText('Biometric login enabled!');
    // Noah's entry is replaced whole. The password is empty, so his is not carried over to maya's
    // name, and REMEMBER_ME, set to true above, ends up false.
    expect(await credentialsEntry.read()).toEqual({ username: name, password: '' });
    expect(persisted()).toMatchObject({ BIOMETRIC_AUTH: true, REMEMBER_ME: false });
  });

  test('is not offered where the phone knows no finger', async () => {
    const error = 'BIOMETRIC_ERROR_NONE_ENROLLED';
    jest.mocked(queryBiometrics).mockResolvedValue({ available: false, error });
    await open();
    await waitFor(() => expect(screen.queryByText('Biometric login')).toBeNull());
  });
});

describe('a new password', () => {
  const type = (field: string, text: string) =>
    fireEvent.changeText(screen.getByTestId(tID(`Profile/ChangePassword/${field}-input`)), text);

  // The two entries differ on purpose: without the space and the é, 'Better Paws!2é' becomes
  // 'BetterPaws!2', which matches the confirmation. The focus event is needed because the page
  // marks the new password field as touched on focus.
  const change = (current: string) => {
    type('current-password', current);
    fireEvent(screen.getByTestId(tID('Profile/ChangePassword/new-password-input')), 'focus');
    type('new-password', 'Better Paws!2é');
    type('confirmPassword', 'BetterPaws!2');
    fireEvent.press(screen.getByTestId(tID('Profile/ChangePassword/save-btn')));
  };

  // Maya changes her password in both rows. If the entry is hers it ends with 'BetterPaws!2'; if
  // it is noah's, it keeps noah.password.
  test.each([
    ['takes the old one’s place on the phone', maya, 'BetterPaws!2'],
    ['leaves another user’s alone', noah, noah.password],
  ])('%s', async (_, owner, password) => {
    await credentialsEntry.write(keptFor(owner));
    store.dispatch(setRememberMe(true));
    await open();
    change(maya.password);
    await screen.findByText('Saved');
    // Waits for the delayed sign-out, so the read below also shows that the entry outlives the
    // session.
    await waitFor(() => expect(persisted().IS_AUTHORIZED).toBe(false));
    expect(await credentialsEntry.read()).toEqual({ username: owner.email, password });
  });

  test('doesn’t go without a word while it is typed', async () => {
    // Starts on Home, so that there is a page to go back to once the changes are discarded.
    await openStack('Home', { screens: { ChangePassword }, beyond: ['Home'] });
    await act(async () => goTo('ChangePassword'));
    type('current-password', maya.password);
    await press('Cancel');
    expect(route()).toBe('ChangePassword');
    await press('Discard changes');
    // The button lies below the question, which is still closing.
    await press(screen.getByLabelText('Cancel', { includeHiddenElements: true }));
    expect(route()).toBe('Home');
  });

  test('signs out nobody who came after', async () => {
    await open();
    change(maya.password);
    await screen.findByText('Saved');
    act(() => endSession());
    await act(() => signIn(noah));
    // The wait has to outlast SAVED_SHOWS_FOR. If it were shorter, the test would pass before the
    // page's timer had a chance to sign noah out.
    await act(() => new Promise((resolve) => setTimeout(resolve, 2200)));
    expect(persisted().USER_INFO?.UserName).toBe(noah.userName);
  });

  test('takes nobody away from what he does meanwhile', async () => {
    await open();
    change(maya.password);
    await screen.findByText('Saved');
    // Leaves the page before the timer fires. The success is then told by a toast, and the session
    // goes on.
    await act(async () => goTo('Home'));
    await waitFor(() => expect(showToast).toHaveBeenCalled());
    expect(persisted().IS_AUTHORIZED).toBe(true);
  });

  test('that is refused says so until another one is typed', async () => {
    // Clears the requests first, so that the one picked out below is the one this test sends.
    await switchTo('requests/clear');
    await open();
    change('Wrong!Paws1');
    await screen.findByText('Please use a new, never before used password.');
    // One changed character is enough: 'BetterPaws!3' no longer equals the refused 'BetterPaws!2',
    // so the message goes.
    type('new-password', 'BetterPaws!3');
    expect(screen.queryByText('Please use a new, never before used password.')).toBeNull();
    const [{ body }] = await requests('ChangePassword');
    expect(body).toEqual({
      OldPassword: 'Wrong!Paws1',
      NewPassword: 'BetterPaws!2',
      ConfirmPassword: 'BetterPaws!2',
      UserName: 'extranet\\maya',
      isUserExists: true,
    });
  });
});
