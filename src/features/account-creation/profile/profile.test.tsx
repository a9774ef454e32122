/*
 * Walks through the last two profile pages with the real store and test services. One test makes
 * an account despite a lost connection and a taken address, the other saves the contact choices
 * after a failed first try. Both look at the screen and at the recorded requests, so they cover
 * what the user sees as well as what is sent. Each test starts from reset services and a store
 * with the client's details.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import {
  setClientIdFromAPI,
  setCreateClientInfo,
  setLorvaneClientIdFromUser,
} from '@/store/account-creation/slice';
import { setToast } from '@/store/app/appSlice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { clientIds, newcomer } from '../../../../services/data/accounts';
import CanweReachOutScreen from './CanweReachOutScreen';
import CompleteOnlineProfile from './CompleteOnlineProfile';

// The animation never stands still.
jest.mock('@/components/core/LRVDotsAnimation', () => ({ LRVDotsAnimation: () => null }));

const { store, requests, switchTo } = withServices();

/**
 * Has no space and no letter beyond ASCII, so it passes through the field's filter unchanged.
 */
const password = 'N3w#Paws&1';
const type = (field: string, text: string) =>
  act(async () => {
    // The e-mail and password IDs have a double slash, so the tests pass '/email' and '/password',
    // but plain 'confirmPassword'.
    const input = screen.getByTestId(tID(`createaccount/steps/completeonlineprofile/${field}`));
    fireEvent.changeText(input, text);
    // Leaves the field as a user would, so that errors which wait for this can show.
    fireEvent(input, 'blur');
  });
/**
 * Waits for a toast and then hides it. Without the second step a later wait would be met at once
 * by the old toast.
 */
const untilAppTells = async () => {
  await waitFor(() => expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true));
  await act(async () => void store.dispatch(setToast({ show: false, message: '' })));
};
/**
 * A query gives null where get would throw, so the tests can also check that the message is
 * absent.
 */
const isTaken = () => !!screen.queryByText(/already in use/);

beforeEach(async () => {
  // Comes first so that the requests counted in a test are its own.
  await switchTo('reset');
  store.dispatch(setClientIdFromAPI({ ClientId: clientIds.ella }));
  store.dispatch(setLorvaneClientIdFromUser({ LorvaneClientId: newcomer.clientNumber }));
  store.dispatch(setCreateClientInfo({ email: '', phoneNumber: '916-555-0177' }));
  await openStack('Login', {
    screens: { CompleteOnlineProfile, CanWeReachOut: CanweReachOutScreen },
    beyond: ['Login', 'ShareLocation'],
  });
});

test('an account is made once, with an address that is free', async () => {
  await act(async () => goTo('CompleteOnlineProfile'));
  await type('/email', 'ella');
  screen.getByText(CreateAccountTexts.INVALID_EMAIL1);
  await type('/email', 'maya@example.com');
  // The space and the ü are dropped on the way in: the confirmation without them matches later,
  // and the request carries the plain password.
  await type('/password', `${password} ü`);
  await type('confirmPassword', 'N3w#Paws');
  screen.getByText(LoginTexts.PASSWORDS_DO_NOT_MATCH);
  // The confirmation still differs, so this press must send nothing, as the empty list of requests
  // shows below.
  await press('Continue');
  await type('confirmPassword', password);
  expect(await requests('CreateUser')).toEqual([]);

  // Only the next fetch fails, so nothing else may fetch before the press. This try never reaches
  // the services and isn't among their recorded requests.
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Network request failed'));
  await press('Continue');
  await untilAppTells();
  expect(isTaken()).toBe(false);
  await press('Continue');
  await waitFor(() => expect(isTaken()).toBe(true));
  // An incomplete address gives the field its own error, which takes the message about the taken
  // address away.
  await type('/email', 'ella@');
  expect(isTaken()).toBe(false);

  await type('/email', newcomer.email);
  await press('Continue');
  await waitFor(() => expect(route()).toBe('CanWeReachOut'));
  const [, { body }] = await requests('CreateUser');
  expect(body).toMatchObject({
    userName: `extranet\\${newcomer.email}`,
    password,
    clientGUID: clientIds.ella,
    accountNumber: newcomer.clientNumber,
    emailOptIn: false,
  });

  // Back on the form, Continue must do nothing more, so the count stays at two.
  await act(async () => goBack());
  await press('Continue');
  expect(await requests('CreateUser')).toHaveLength(2);
});

test('the choices are kept until they are saved', async () => {
  store.dispatch(setCreateClientInfo({ email: newcomer.email, phoneNumber: '916-555-0177' }));
  await act(async () => goTo('CanWeReachOut'));
  for (const label of ['Text SMS preference disabled Switch', 'Phone preference disabled Switch']) {
    await press(label);
  }
  // The label has changed with the state, so the second press needs "enabled". It switches the
  // phone off again, which leaves only text messages on.
  await press('Phone preference enabled Switch');
  // Makes the next save answer false, which the app must treat as a failure: it tells the user and
  // stays on the page.
  await switchTo('next', { path: 'SavePreferences', body: false });
  await press('Continue');
  await untilAppTells();
  expect(route()).toBe('CanWeReachOut');

  await press('Continue');
  await waitFor(() => expect(route()).toBe('ShareLocation'));
  // Skips the failed save and checks the second, which proves that the choices outlived the
  // failure.
  const [, { body }] = await requests('SavePreferences');
  expect(body).toEqual({
    ClientId: clientIds.ella,
    Email: newcomer.email,
    PhoneNumber: '916-555-0177',
    ConsentOffers: false,
    SMSOptIn: true,
    PhoneOptIn: false,
  });
});
