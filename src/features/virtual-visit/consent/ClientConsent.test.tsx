/*
 * Tests the consent page in a navigation stack, with the store and the services that withServices
 * supplies. Position, permission, map lookup, alerts and toasts are mocked, so each test sets what
 * the device knows before it opens the page. The helpers open the page for one visit, choose a
 * state and sign; the tests then look at the current route, the store and the mocks. Two tests put
 * the consent slice back first, because a consent held in the store for the same visit can open
 * the room by itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { getPosition } from '@/platform/location';
import { stateAt } from '@/store/hospitals/places';
import { setMeetingDetailByID } from '@/store/virtual-visit/consentSlice';
import { setJoinedVisit } from '@/store/virtual-visit/roomSlice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ClientConsent from './ClientConsent';

// Jest lifts these calls above the imports, so ClientConsent already loads with the mocks.
jest.mock('@/components/overlays/showToast');
jest.mock('@/platform/alert', () => ({ ask: jest.fn() }));
jest.mock('@/platform/location', () => ({ getPosition: jest.fn() }));
jest.mock('@/foundation/device/locationPermission', () => ({ hasLocationPermission: jest.fn() }));
jest.mock('@/store/hospitals/places', () => ({ stateAt: jest.fn() }));

const { store, signIn, holdBack, switchTo, requests } = withServices();

/**
 * Taken as the module loads, before any test has signed, so it is the slice without a consent.
 */
const nobodys = store.getState().CLIENT_CONSENT_REDUCER;
/**
 * Reads the store anew at each call, so a test can compare the details before and after an answer.
 */
const meeting = () => store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
const dropDown = () => screen.getByTestId('client-consent/select/location-drop-down');
const next = () => screen.getByTestId(tID('clientconsent/nextbtn'));

const choose = async (state: string) => {
  await press(dropDown());
  await press(screen.getByText(state));
};

/**
 * The focus comes before the text because the page marks the field as touched on focus, and the
 * Next button stays disabled until then.
 */
const sign = (initials: string) =>
  act(async () => {
    const field = screen.getByTestId(tID('client-consent/intials-val'));
    fireEvent(field, 'focus');
    fireEvent.changeText(field, initials);
  });

/**
 * The schedule lies beneath the consent, so the stack has a page to go back to.
 */
async function open() {
  await openStack('MySchedule', {
    screens: { ClientConsent },
    beyond: ['MySchedule', 'VirtualVisitLandingScreen', 'Home'],
  });
  await act(async () => goTo('ClientConsent', { appointmentId: 'APT-3002' }));
}

beforeAll(signIn);
beforeEach(() => {
  // This clears the recorded calls but not the mocked results, so the lines below set the defaults
  // again after a test that has changed them.
  jest.clearAllMocks();
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  jest.mocked(getPosition).mockResolvedValue({ latitude: 38.5, longitude: -121.5 });
  jest.mocked(stateAt).mockResolvedValue('CA');
});

// Each row gives the rest of the title, the change to the defaults, the label expected in the
// drop-down and the number of alerts. A refused permission and a place abroad leave the choice
// open without an alert; a failed position or lookup brings one.
test.each([
  ['is that of the position', () => {}, 'California (CA)', 0],
  [
    'is open where the app may not know',
    () => jest.mocked(hasLocationPermission).mockResolvedValue(false),
    'Select your location',
    0,
  ],
  ['is open abroad', () => jest.mocked(stateAt).mockResolvedValue('BC'), 'Select your location', 0],
  [
    'is open where there is no position',
    () => jest.mocked(getPosition).mockRejectedValue(new Error()),
    'Select your location',
    1,
  ],
  [
    'is open where the map service is silent',
    () => jest.mocked(stateAt).mockResolvedValue(undefined),
    'Select your location',
    1,
  ],
])('the state %s', async (_, given, label, alerts) => {
  // Has to run before the page opens, as the page looks for the position by itself.
  given();
  await open();
  expect(dropDown()).toHaveTextContent(label);
  expect(ask).toHaveBeenCalledTimes(alerts);
});

test('a late position leaves the state that the client has chosen', async () => {
  // The promise runs its function at once, so find is set before the page opens. The test can then
  // answer the lookup after the client has chosen.
  let find!: (state: string) => void;
  jest.mocked(stateAt).mockReturnValue(new Promise((resolve) => (find = resolve)));
  await open();
  await choose('Texas (TX)');
  await act(async () => find('CA'));
  expect(dropDown()).toHaveTextContent('Texas (TX)');
});

test('only letters sign; a refused consent can be sent again', async () => {
  await open();
  expect(next()).toBeDisabled();
  // Focus alone touches the field but leaves it empty, so this tells a touched form from a valid
  // one.
  await sign('');
  expect(next()).toBeDisabled();
  await sign('m1');
  expect(screen.getByDisplayValue('M1')).toBeTruthy();
  expect(next()).toBeDisabled();
  await sign('mt');

  // Set only now, after the page has opened, so that the failure meets the consent and not the
  // page's own question for the start.
  await switchTo('next', { path: 'GetAppointmentByID', status: 500 });
  await press(next());
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect(route()).toBe('ClientConsent');

  await press(next());
  await waitFor(() => expect(route()).toBe('VirtualVisitLandingScreen'));
  // The initials were typed as "mt": the page stores them in capitals.
  expect(meeting()).toMatchObject({ State: 'CA', ConsentInitials: 'MT', PetName: 'Mochi' });
});

test.each([
  ['some minutes after the time to join leads into the room', 20, 'VirtualVisitLandingScreen'],
  ['hours later leads to the schedule', 3 * 60, 'MySchedule'],
])('a consent that is signed %s', async (_, minutes, page) => {
  // Without this, the consent of an earlier test to the same visit could let mayEnter say yes,
  // whatever the clock shows.
  store.dispatch(setMeetingDetailByID(nobodys));
  await switchTo('requests/clear');
  await open();
  // The page asks for the start when it opens; only a start that it knows can turn the client away
  // at signing.
  await waitFor(async () => expect(await requests('GetAppointmentByID')).toHaveLength(1));
  await sign('mt');
  // The real function is kept first, as the mock calls it; calling Date.now inside the mock would
  // never end. The limit in closedRoom is 120 minutes: 20 more stay within it for a visit that
  // starts about now, 180 do not.
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  await press(next());
  await waitFor(() => expect(route()).toBe(page));
  jest.mocked(Date.now).mockRestore();
});

test('the consent to a visit that is over leads to the schedule, once the services say so', async () => {
  store.dispatch(setMeetingDetailByID(nobodys));
  const time = 'Appointment/GetAppointmentByID/?';
  // The first question fails, so the page knows no start and stays open. Going to Home and back
  // makes it ask again, and the empty result then closes it.
  await switchTo('next', { path: time, status: 500 });
  await open();
  const closed = { path: time, body: { result: [] } };
  await act(async () => goTo('Home'));
  await switchTo('next', closed);
  await act(async () => goBack());
  await waitFor(() => expect(route()).toBe('MySchedule'));
});

test('a consent on its way is held as it is, and leads nobody on who has been led elsewhere', async () => {
  await open();
  await sign('mt');
  // Kept for a comparison by identity: once the store holds another object, the answer has
  // arrived.
  const before = meeting();
  const letGo = holdBack('GetAppointmentByID');
  await press(next());
  // The press must not open the list while the consent is on its way, so no other state can be
  // chosen.
  await press(dropDown());
  expect(screen.queryByText('Texas (TX)')).toBeNull();
  await act(async () => goTo('Home'));
  await letGo();
  await waitFor(() => expect(meeting()).not.toBe(before));
  // Lets work that is still pending finish, so that a wrong navigation would show before the route
  // is checked.
  await act(async () => {});
  expect(route()).toBe('Home');
});

test('who is in a visit comes back to it first', async () => {
  // The running visit is another one than the visit whose consent is opened, so the room page has
  // to come from the running visit.
  const visit = { AppointmentID: 'APT-1', token: 'a', isMicOn: true, isCameraOn: true };
  store.dispatch(setJoinedVisit(visit));
  await open();
  expect(route()).toBe('VirtualVisitLandingScreen');
});
