import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo, navigationRef } from '@/navigation';
import { setToast } from '@/store/app/appSlice';
import { setIncorrectAccountCreateAttempts } from '@/store/app/persistSlice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { newcomer } from '../../../../services/data/accounts';
import SignUpForMyLorvane from './SignUpForMyLorvane';
import VerifyID from './VerifyID';
import VerifyIDFailed from './VerifyIDFailed';

// The animation never stands still.
jest.mock('@/components/core/LRVDotsAnimation', () => ({ LRVDotsAnimation: () => null }));

const { store, requests, switchTo } = withServices();

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const lock = () => store.getState().PERSIST_REDUCER.LOCKED_ACCOUNT_DETAILS;
const isToldByApp = () => store.getState().APP_REDUCER.SHOW_TOAST;
const field = (id: string) => screen.getByTestId(tID(id));
const type = (id: string, text: string) => act(async () => fireEvent.changeText(field(id), text));
const loseNextAnswer = () =>
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Network request failed'));

const openSignUp = async (params?: { clientID: string }) => {
  await openStack('Login', {
    screens: { SignUpForMyLorvane, VerifyID, VerifyIDFailed },
    beyond: ['Login', 'CompleteOnlineProfile'],
  });
  await act(async () => goTo('SignUpForMyLorvane', params));
};

const submit = async (clientNumber: string) => {
  await type('addpet/breed/seach', clientNumber);
  await press('Continue');
};

/** With a name that isn't among the client's pets. */
const answer = async (petName = 'Luna') => {
  await type('createaccount/verifyid/phonenumber', newcomer.phoneNumber);
  await type('createaccount/verifyid/zipcode', newcomer.zipCode);
  fireEvent.press(await screen.findByText(petName));
};

const openCheck = async () => {
  await openSignUp();
  await submit(newcomer.clientNumber);
  await waitFor(() => expect(route()).toBe('VerifyID'));
};

beforeEach(async () => {
  await switchTo('reset');
  await switchTo('requests/clear');
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts: 0 }));
  store.dispatch(setToast({ show: false, message: '' }));
});

test.each([
  ['of a client with an account', ' MYA-4K21', /already have an account/, false],
  ['of nobody, with Arabic digits', 'N٠B٠DY١', /not in our system/, false],
  ['when the connection is lost', newcomer.clientNumber, undefined, true],
])('a client number %s', async (_, clientNumber, message, appTells) => {
  await openSignUp();
  if (!message) loseNextAnswer();
  await submit(clientNumber);
  if (message) await screen.findByText(message);
  else await waitFor(() => expect(isToldByApp()).toBe(true));
  expect(isToldByApp()).toBe(appTells);
  expect(route()).toBe('SignUpForMyLorvane');
  await type('addpet/breed/seach', 'LRV');
  expect(screen.queryByTestId(tID('createaccount/singupforlorvane/error'))).toBeNull();
});

test('a number from a link can be looked up at once, and is looked up once', async () => {
  await openSignUp({ clientID: newcomer.clientNumber });
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Continue'));
    fireEvent.press(screen.getByLabelText('Continue'));
  });
  await type('addpet/breed/seach', 'LRV7Q2');
  await waitFor(() => expect(route()).toBe('VerifyID'));
  expect(await requests('GetClientForValidate')).toHaveLength(1);
});

test('of two pets with one name the chosen one is marked', async () => {
  await switchTo('next', { path: 'GetRandomPetNames', body: ['Luna', 'Pepper', 'Luna'] });
  await openCheck();
  await press((await screen.findAllByLabelText('Luna'))[1]);
  expect(screen.getAllByRole('button', { name: 'Luna', selected: true })).toHaveLength(1);
});

test('the client number is mailed to who asks for it, or the sheet says why not', async () => {
  await openSignUp();
  await press('Find client ID');
  const ask = async (reply: object) => {
    await switchTo('next', { path: 'ValidateClientByMail', ...reply });
    await press('Send client ID');
    await screen.findByText(/Send client ID|Email sent/);
  };
  const email = () => screen.getAllByTestId(tID('addpet/breed/seach')).at(-1)!;
  const fill = (text: string) => act(async () => fireEvent.changeText(email(), text));

  await fill('ella@example.com');
  loseNextAnswer();
  await press('Send client ID');
  await screen.findByText('Send client ID');
  expect(screen.queryByText(/Whoops/)).toBeNull();

  await ask({ body: { UserExists: false, ClientExists: false, MailSent: false } });
  screen.getByText(CreateAccountTexts.WHOOPS_ERROR_MSG);
  await ask({ body: { UserExists: true, ClientExists: true, MailSent: true } });
  screen.getByText(CreateAccountTexts.USER_ALREADY_EXISTS_ERR_MSG);
  await fill('ella@example.org');
  expect(screen.queryByText(/Whoops/)).toBeNull();

  await ask({ body: { UserExists: false, ClientExists: true, MailSent: true } });
  await screen.findByText(CreateAccountTexts.SENTREGISTEREMAILADDRESS);
});

test('four failed checks lock registration, whichever way back is taken', async () => {
  await openCheck();
  await answer();
  for (const failures of [1, 2, 3, 4]) {
    await press('Continue');
    await waitFor(() => expect(lock().INCORRECT_ATTEMPTS).toBe(failures));
    // The button is gone until somebody comes back to the form.
    expect(screen.queryByText('Continue')).toBeNull();
    await waitFor(() => expect(route()).toBe('VerifyIDFailed'));
    const warning = screen.queryByText(CreateAccountTexts.VERIFY_ID_FAILED_DESC_TWO);
    expect(!!warning).toBe(failures === 3);
    if (failures < 4) await act(async () => goBack());
  }
  screen.getByText(CreateAccountTexts.VERIFY_ID_FAILED_ACCOUNT_LOCKED);
  expect(await requests('ValidateclientDetails')).toHaveLength(4);
  await act(async () => goBack());
  expect(routes()).toEqual(['Login']);

  // Whoever reaches the form by another way can't guess either: it sends nothing.
  await act(async () => goTo('VerifyID'));
  await answer(newcomer.petName);
  await press('Continue');
  expect(routes()).toEqual(['Login', 'VerifyIDFailed']);
  await act(async () => goTo('SignUpForMyLorvane'));
  await submit(newcomer.clientNumber);
  expect(routes()).toEqual(['Login', 'VerifyIDFailed']);
  expect(await requests('ValidateclientDetails')).toHaveLength(4);

  const { ACCOUNTS_LOCKED_ON_TIME } = lock();
  jest.spyOn(Date, 'now').mockReturnValue(Number(ACCOUNTS_LOCKED_ON_TIME) + 15 * 60_000);
  await act(async () => goTo('SignUpForMyLorvane'));
  await submit(newcomer.clientNumber);
  await waitFor(() => expect(route()).toBe('VerifyID'));
  expect(lock()).toEqual({ INCORRECT_ATTEMPTS: 0, ACCOUNTS_LOCKED_ON_TIME: null });
  jest.mocked(Date.now).mockRestore();
});

test.each([
  ['a lost connection', loseNextAnswer],
  ['a breakdown', () => switchTo('next', { path: 'ValidateclientDetails', status: 500 })],
])('%s is no failed check, and a passed one forgives the others', async (_, fail) => {
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts: 3 }));
  await openCheck();
  await answer(newcomer.petName);
  await fail();
  await press('Continue');
  await waitFor(() => expect(isToldByApp()).toBe(true));
  await screen.findByText('Continue');
  expect(lock().INCORRECT_ATTEMPTS).toBe(3);

  await press('Continue');
  await waitFor(() => expect(route()).toBe('CompleteOnlineProfile'));
  expect(lock().INCORRECT_ATTEMPTS).toBe(0);
  expect(store.getState().CREATE_ACCOUNT_REDUCER.CREATE_CLIENT_INFO.phoneNumber).toBe(
    '916-555-0177',
  );
});

test.each([{ status: 500 }, { body: [] }])(
  'pets’ names that did not come (%j) are asked for again',
  async (refusal) => {
    await switchTo('next', { path: 'GetRandomPetNames', ...refusal });
    await openCheck();
    fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText(newcomer.petName);
  },
);
