/*
 * Renders Home within a navigation container and a store, against services whose next answer a
 * test can switch. The store and the sign-in are shared by the tests, so what one test loads is
 * still there for the next: the test of known appointments relies on visits loaded before it.
 * Several tests make a request fail and check that Home doesn't pass the failure off as an empty
 * list. Each test ends with the page closed or its last answer seen, so that little spills over.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import { navigationRef } from '@/navigation';
import * as analytics from '@/platform/analytics';
import { changeSent } from '@/store/api/openChanges';
import { initSetAppointments } from '@/store/appointments/requests';
import { initFetchPetList } from '@/store/home/requests';
import { setPetList, setRecommendedAppointments } from '@/store/home/slice';
import {
  setAppointmentId,
  setNewAppointmentDetails,
  setReschedule,
} from '@/store/scheduling/slice';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import Home from './Home';

const { store, signIn, answer, switchTo } = withServices();
const Stack = createNativeStackNavigator();

// Signing in once is enough for the file, and it is why the tests may read `USER_INFO` with `!`.
beforeAll(() => signIn());

/**
 * The container isn't decoration: Home uses `useFocusEffect`, which needs a screen in a navigator.
 */
const open = () =>
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

/** Waits for the visits, and closes the page before their details come. */
async function seeAppointments() {
  await screen.findByTestId(tID('upcoming-appointment-cardMochi/view-details'));
  screen.unmount();
}

test('appointments that can’t be loaded are not told to be none', async () => {
  // Switched before the page opens, so that its first request for visits meets the error.
  await switchTo('next', { path: 'GetUpcomingAppointments', status: 500 });
  open();
  fireEvent.press(await screen.findByTestId(tID('home/retry-appointments-btn')));
  // Checked while the second try is still under way; the offer to book mustn't appear between
  // failure and success.
  expect(screen.queryByText('Need an appointment?')).toBeNull();
  await seeAppointments();
});

test('action items that can’t be loaded are not told to be done', async () => {
  expectPrinted('Error fetching recommended appointments');
  await switchTo('next', { path: 'GetRecommendedAppointments', status: 500 });
  // The state after a look at a pet: the pets are known, and an earlier try to load the items has failed. Before
  // `switchTo`, late answers to the last test could still bring items.
  store.dispatch(setRecommendedAppointments({ data: [] }));
  open();
  fireEvent.press(screen.getAllByTestId(tID('home/header/linkHeader'))[0]!);
  // The page and the open sheet can both show this button. The first one will do, as both call the
  // same `loadActionItems`.
  const [retry] = await screen.findAllByTestId(tID('home/retry-action items-btn'));
  expect(screen.queryByText('All caught up!')).toBeNull();

  // An empty list with a successful answer is the one case in which the sheet may say that all is
  // done.
  await switchTo('next', { path: 'GetRecommendedAppointments', body: [] });
  fireEvent.press(retry!);
  await screen.findByText('All caught up!');
});

test('known appointments stay in sight while they are loaded anew, and when they can’t be', async () => {
  await switchTo('next', { path: 'GetUpcomingAppointments', status: 500 });
  open();
  // A function, so that each call searches the current tree. `getByTestId` throws when the card is
  // missing, which makes the bare calls below assertions: the first before any answer has come,
  // the second after the failure is shown.
  const card = () => screen.getByTestId(tID('upcoming-appointment-cardMochi/view-details'));
  card();
  await screen.findByText(AppointmentTexts.MAY_BE_OLD);
  card();
  await seeAppointments();
});

test('the cards of visits are reported once, though their list is loaded anew', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const { ClientGuid: clientId } = store.getState().PERSIST_REDUCER.USER_INFO!;
  open();
  // Loads the visits once more beside the page's own load. `act` lets the renders that follow
  // finish, so a second report would already be among the calls.
  await act(() => answer((on) => initSetAppointments({ clientId, onSuccess: on('success') })));
  const reports = logEvent.mock.calls.filter(([tag]) => tag === 'Upcoming_Appt_Card_Viewed');
  expect(reports).toHaveLength(1);
  await seeAppointments();
});

test('of dozens of visits only the cards near the window are drawn', async () => {
  // Bare visits with distinct IDs are enough here. They are in the store before the page opens, so
  // its first render has all 60 to choose from.
  const appointments = Array.from({ length: 60 }, (_, index) => ({ AppointmentId: `${index}` }));
  store.dispatch(setNewAppointmentDetails({ appointments }));
  open();
  const cards = screen.getAllByRole('button', { name: 'View Appointment Details' });
  // The limit is loose on purpose of the check: it tells a windowed row from one that draws all
  // 60, without fixing how many cards fit.
  expect(cards.length).toBeLessThan(10);
  await seeAppointments();
});

const PETS = 'GetMobilePatientDetailsForMobile';
/**
 * Hands in both callbacks, because one case below makes this request fail and the wait has to end
 * then too.
 */
const loadPets = () => {
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO!;
  return answer((on) =>
    initFetchPetList({ clientId, userId, onSuccess: on('success'), onFailed: on('failed') }),
  );
};

// Both cases leave the store one pet short and expect Home to load the list again by itself. They
// differ in what happened before: a failed load, or a change that was sent and not yet settled.
test.each([
  ['the list that followed it failed', () => switchTo('next', { path: PETS, status: 500 })],
  [
    'nobody could tell of it',
    () => store.dispatch(changeSent({ kind: 'a pet', request: { url: API_URLS.ADD_PET } })),
  ],
])('a new pet shows on Home, though %s', async (_, given) => {
  await loadPets();
  await given();
  await loadPets();
  const pets = store.getState().HOME_REDUCER.PetList;
  // Takes the first pet out, as if the list were older than the newest pet. With three pets two
  // remain, and the row `pet2` can only appear once Home has loaded the list again.
  store.dispatch(setPetList({ data: pets.slice(1) }));
  open();
  await screen.findByTestId(`${tID('home/petlistview')}/pet${pets.length - 1}`);
  await seeAppointments();
});

test('coming home ends a reschedule at once', async () => {
  store.dispatch(setReschedule(true));
  store.dispatch(setAppointmentId('APT-3001'));
  open();
  // Read without waiting, so the reset has to come from the effects of the first render and not
  // from an answer of the services.
  expect(store.getState().SCHEDULE_REDUCER).toMatchObject({
    isReschedule: false,
    AppointmentId: '',
  });
  await seeAppointments();
});
