import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UNSURE } from '@/foundation/tables/messages';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { setToast } from '@/store/app/appSlice';
import { endSession } from '@/store/app/endSession';
import { setProfile } from '@/store/app/persistSlice';
import { initUpdateOptInPreference } from '@/store/profile/requests';
import { comeBack } from '@/testing/comeBack';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { findStates } from './address';
import ContactInformation from './ContactInformation';
import MarketingPreferences from './MarketingPreferences';
import ShippingAddress from './ShippingAddress';

// These animations never end.
jest.mock('@/components/core/LRVDotsAnimation', () => ({ LRVDotsAnimation: () => null }));
jest.mock('@/components/core/LottiePlayer', () => ({ LottiePlayer: () => null }));

const { store, signIn, holdBack, switchTo, requests, until, answer } = withServices();

const fieldOf = (id: string) => screen.getByTestId(tID(id));
const type = (id: string, text: string) =>
  act(async () => void fireEvent.changeText(fieldOf(id), text));
const canSave = () => !screen.getByLabelText('Save changes').props.accessibilityState?.disabled;

beforeEach(async () => {
  await switchTo('reset');
  await signIn();
  store.dispatch(setToast({ show: false, message: '' }));
});

describe('contact information', () => {
  const open = async () => {
    // Empties the client's record, so that the page loads it.
    store.dispatch(setProfile(null));
    await openStack('Home', { screens: { ContactInformation }, beyond: ['Home'] });
    await act(async () => goTo('ContactInformation'));
    await waitFor(() => expect(fieldOf('contactInfo/phoneHomeNumber').props.value).not.toBe(''));
  };

  test('one phone is preferred, and only that may not be missing', async () => {
    await open();
    const [mobile, home] = ['contactInfo/phoneMobileNumber', 'contactInfo/phoneHomeNumber'];
    await type(home, '');
    expect(canSave()).toBe(true);
    await type(mobile, '');
    screen.getByText('A preferred phone number is required.');
    await press(fieldOf(`${home}/preferred-btn`));
    screen.getByText('A preferred phone number is required.');
    await press(fieldOf('contactInfo/phoneWorkNumber/preferred-btn'));
    expect(screen.queryByText('A preferred phone number is required.')).toBeNull();
    await type(home, '(916) 55');
    screen.getByText('A valid phone number is required.');
    expect(canSave()).toBe(false);
  });

  test('a record that says the same leaves alone what is typed; a new one does not', async () => {
    await open();
    await type('contactInfo/email', 'new@example.com');
    const profile = store.getState().PERSIST_REDUCER.USER_PROFILE!;
    await act(async () => void store.dispatch(setProfile({ ...profile })));
    expect(fieldOf('contactInfo/email').props.value).toBe('new@example.com');
    await act(async () => void store.dispatch(setProfile({ ...profile, Email: 'm@example.com' })));
    expect(fieldOf('contactInfo/email').props.value).toBe('m@example.com');
  });

  test('changes whose answer was lost may be saved already', async () => {
    await open();
    await type('contactInfo/phoneHomeNumber', '9165550111');
    await act(async () => goBack());
    screen.getByText('You have unsaved changes');
    await press('Continue editing');
    await switchTo('lose', { path: 'UpdateClient', arrives: false });
    await press('Save changes');
    await act(() => until(({ APP_REDUCER }) => APP_REDUCER.SHOW_TOAST));
    await act(async () => goBack());
    screen.getByText('Your changes may be saved already');
  });

  test('an extension, which no field shows, outlives another change', async () => {
    await open();
    const WorkPhoneNumber = '(916) 555-0143 ext. 12';
    const profile = { ...store.getState().PERSIST_REDUCER.USER_PROFILE!, WorkPhoneNumber };
    await act(async () => void store.dispatch(setProfile(profile)));
    await type('contactInfo/phoneHomeNumber', '9165550111');
    await switchTo('next', { path: 'GetClient', body: profile });
    // Nobody hears that the record can't be read anew afterwards.
    await switchTo('next', { path: 'GetClient', status: 500 });
    await switchTo('requests/clear');
    await press('Save changes');
    await screen.findByLabelText('Saved');
    const [{ body }] = await requests('UpdateClient');
    expect(body).toMatchObject({ WorkPhoneNumber, HomePhoneNumber: '916-555-0111' });
    await waitFor(async () => expect(await requests('GetClient')).toHaveLength(2));
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  });
});

test.each([
  ['ContactInformation', ContactInformation, 'Contact email'],
  ['marketingPreferences', MarketingPreferences, 'Email'],
] as const)(
  '%s loads the client’s record where the sign-in could not',
  async (route, page, sign) => {
    store.dispatch(setProfile(null));
    await switchTo('next', { path: 'GetClient', status: 500 });
    await openStack(route, { screens: { [route]: page }, beyond: [] });
    await screen.findByText(/^We couldn’t load your/);
    await press('Try again');
    await screen.findByText(sign);
  },
);

test('an address stays as it is while it is checked and saved, and after a lost answer; a refused one is taken back', async () => {
  await openStack('ShippingAddress', { screens: { ShippingAddress }, beyond: [] });
  const city = () => fieldOf('shipping_address/city').props.value;
  await waitFor(() => expect(city()).toBe('Sacramento'));
  await type('shipping_address/city', 'St. Louis');
  expect(city()).toBe('St Louis');
  await switchTo('next', { path: 'UpdateClient', status: 400 });
  const letGo = holdBack('UpdateClient');
  await press('Save changes');
  await press('State');
  expect(screen.queryByText('Select state')).toBeNull();
  await letGo();
  await waitFor(() => expect(city()).toBe('Sacramento'));

  await type('shipping_address/city', 'Reno');
  await switchTo('lose', { path: 'UpdateClient', arrives: false });
  await press('Save changes');
  await act(() => until(({ APP_REDUCER }) => APP_REDUCER.TOAST_MESSAGE === UNSURE.CHANGE));
  await press('Save changes');
  await screen.findByLabelText('Saved');
  expect((await requests('UpdateClient')).map(({ body }) => body)).toEqual([
    expect.objectContaining({ City: 'St Louis', CellPhoneNumber: '9165550144' }),
    expect.objectContaining({ City: 'Reno' }),
    expect.objectContaining({ City: 'Reno' }),
  ]);
});

test.each([
  ['new', 'NH NJ NM NY'],
  ['WA', 'DE HI IA WA'],
  ['ak', 'AK ND SD'],
])('a search for "%s" finds states by name and by code', (search, found) => {
  expect(
    findStates(search)
      .map(({ value }) => value)
      .join(' '),
  ).toBe(found);
});

test('a consent that nobody can tell of is told once, and not shown as if it were known', async () => {
  await openStack('marketingPreferences', {
    screens: { marketingPreferences: MarketingPreferences },
    beyond: [],
  });
  const email = await screen.findByLabelText(/^Email Preference/);
  await switchTo('lose', { path: 'UpdateContactPreferences' });
  await switchTo('next', { path: 'GetContactPreferences', status: 500, times: 4 });
  await press(email);
  await act(() => until(({ APP_REDUCER }) => APP_REDUCER.SHOW_TOAST));
  await screen.findByText('We couldn’t load your preferences.');
  expect(store.getState().APP_REDUCER.TOAST_MESSAGE).toBe(UNSURE.CHANGE);
  await press('Try again');
  await screen.findByLabelText(/^Email Preference disabled/);
});

test('consents go out one after the other, each with the others as they are on file, also right before the sign-out', async () => {
  await openStack('marketingPreferences', {
    screens: { marketingPreferences: MarketingPreferences },
    beyond: [],
  });
  await screen.findByLabelText(/^Email Preference enabled/);
  const press = (name: RegExp) => fireEvent.press(screen.getByLabelText(name));
  const sent = async () => (await requests('UpdateContactPreferences')).map(({ body }) => body);
  await switchTo('next', { path: 'UpdateContactPreferences', status: 400 });
  act(() => {
    press(/^Email Preference/);
    press(/^Email Preference/);
    press(/^Text SMS preference/);
  });
  screen.getByLabelText(/^Email Preference disabled/);
  await waitFor(async () =>
    expect(await sent()).toEqual([
      expect.objectContaining({ ConsentEmailToAutomated: false, ConsentSmsToAutomated: false }),
      // The change before was refused, so that consent is still given.
      expect.objectContaining({ ConsentEmailToAutomated: true, ConsentSmsToAutomated: true }),
    ]),
  );
  await screen.findByLabelText(/^Email Preference enabled/);
  await waitFor(async () => expect(await requests('GetContactPreferences')).toHaveLength(3));

  act(() => {
    press(/^Phone preference/);
    endSession();
  });
  await waitFor(async () => expect(await sent()).toHaveLength(3));
});

test('a consent that was withdrawn on another phone is not given again by the next switch', async () => {
  await openStack('marketingPreferences', {
    screens: { marketingPreferences: MarketingPreferences },
    beyond: [],
  });
  await screen.findByLabelText(/^Email Preference enabled/);
  const { ClientID, AccountNumber } = store.getState().PERSIST_REDUCER.USER_PROFILE!;
  await answer((on) =>
    initUpdateOptInPreference({
      ClientID: ClientID!,
      AccountNumber: AccountNumber!,
      ConsentEmailToAutomated: false,
      switched: 'ConsentEmailToAutomated',
      onApiSuccess: on('success'),
      onApiError: on('failure'),
    }),
  );

  // The switch is pressed before the page has read what another phone has changed.
  const letGo = holdBack('GetContactPreferences');
  await comeBack();
  await press(/^Phone preference/);
  await letGo();
  await waitFor(async () => expect(await requests('UpdateContactPreferences')).toHaveLength(2));
  const [, { body }] = await requests('UpdateContactPreferences');
  expect(body).toMatchObject({ ConsentEmailToAutomated: false, ConsentPhoneToAutomated: true });
  await screen.findByLabelText(/^Email Preference disabled/);
});

test('consents that are refused on the return to the app stay as they were, and no error sheet opens', async () => {
  await openStack('marketingPreferences', {
    screens: { marketingPreferences: MarketingPreferences },
    beyond: [],
  });
  await screen.findByLabelText(/^Email Preference/);
  await switchTo('next', { path: 'GetContactPreferences', status: 500 });
  await comeBack();
  await waitFor(async () =>
    expect((await requests('GetContactPreferences')).at(-1)).toMatchObject({ status: 500 }),
  );
  await act(async () => {});
  screen.getByLabelText(/^Email Preference/);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});
