/*
 * Takes the location slide through the ways in which it can end: a sign-in, a lost connection, an
 * answer that comes too late, and a wrong password. A helper stores the new account, opens the
 * navigation and declines notifications, so each test begins on the last slide. The tests then
 * answer that slide and look at the store, the requests, the texts or the route.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { requestLocation } from '@/platform/location';
import { setCreateUserInfo } from '@/store/account-creation/slice';
import { setToast } from '@/store/app/appSlice';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../../services/data/accounts';
import ShareLocationScreen from './ShareLocationScreen';

// The position is refused by default, so a sign-in after pressing the allow button shows that a
// refusal doesn't hold the user up.
jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: jest.fn(async () => 'denied'),
}));

const { store, requests, holdBack } = withServices();
/**
 * A function, so that each call reads the store anew and sees a password that was cleared
 * meanwhile.
 */
const account = () => store.getState().CREATE_ACCOUNT_REDUCER.CREATE_USER_INFO;

/**
 * Stores the name with its domain in front, whereas the first test expects the request to carry
 * the bare address. The password is a parameter so that a test can make the services refuse it.
 */
async function openLocationSlide(password: string) {
  // The tests share one store, and an earlier one may have left its user signed in.
  store.dispatch(setIsAuthorized(false));
  store.dispatch(
    setCreateUserInfo({
      ...account(),
      userName: `extranet\\${signIns.maya.email}`,
      password,
      clientGUID: 'maya',
    }),
  );
  await openStack('Login', {
    screens: { ShareLocation: ShareLocationScreen },
    beyond: ['Login', 'HaveWeMet'],
  });
  await act(async () => goTo('ShareLocation'));
  await press(tID('sharelocation/noThanksBtn'));
  expect(screen.getByText('Share your location')).toBeTruthy();
  await act(async () => void store.dispatch(setToast({ show: false, message: '' })));
}

test('signs a new user in with the bare address, whatever they allow, and forgets the password', async () => {
  await openLocationSlide(signIns.maya.password);
  // Both presses happen within one act, before the screen can show that it is busy. The single
  // request expected below proves that the second press sends nothing.
  await act(async () => {
    const button = screen.getByTestId(tID('sharelocation/AllowLocationServices'));
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(store.getState().PERSIST_REDUCER.IS_AUTHORIZED).toBe(true));
  expect(requestLocation).toHaveBeenCalled();
  const signedIn = await requests('validateUser');
  expect(signedIn.map(({ body }) => body)).toEqual([
    { Username: signIns.maya.email, Password: signIns.maya.password },
  ]);
  expect(account().password).toBe('');
});

test('a lost connection blames nobody: the next press signs in', async () => {
  await openLocationSlide(signIns.maya.password);
  // Fails one call only, so the second press reaches the services again.
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Network request failed'));
  // The offline page tells of a lost connection, and takes the error sheet's message away.
  const forget = store.subscribe(() => {
    // The dispatch calls this listener again. The check ends that round, because the toast is
    // hidden by then.
    if (store.getState().APP_REDUCER.SHOW_TOAST)
      store.dispatch(setToast({ show: false, message: '' }));
  });
  await press(tID('sharelocation/noThanksBtn'));
  // Waits until the button is no longer busy, since "No thanks" takes no press before that.
  await screen.findByRole('button', { name: 'Allow location services', busy: false });
  forget();
  expect(screen.queryByText('Whoops!')).toBeNull();
  await press(tID('sharelocation/noThanksBtn'));
  await waitFor(() => expect(store.getState().PERSIST_REDUCER.IS_AUTHORIZED).toBe(true));
});

test('a late answer takes nobody away from what he does as a guest meanwhile', async () => {
  await openLocationSlide(signIns.maya.password);
  // Keeps the answer back until letGo is called, which leaves time to move to another screen
  // first.
  const letGo = holdBack('validateUser');
  await press(tID('sharelocation/noThanksBtn'));
  await act(async () => goTo('HaveWeMet'));
  await letGo();
  const { PERSIST_REDUCER } = store.getState();
  expect(PERSIST_REDUCER).toMatchObject({ USER_INFO: null, IS_AUTHORIZED: false });
});

test('tells that the sign-in failed, and leads to the form', async () => {
  await openLocationSlide('Wrong!Paws1');
  await press(tID('sharelocation/noThanksBtn'));
  await screen.findByText('Whoops!');
  await press('Okay');
  expect(route()).toBe('Login');
});
