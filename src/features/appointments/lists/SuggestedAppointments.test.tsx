/*
 * Runs the suggestions page with the store and services from `withServices` and checks where each
 * choice leads. Sign-in and the pet list come first and serve both tests, which look up Mochi and
 * Biscuit by name in the booking state. The first test books directly and then through the sheet;
 * the second goes from a failed load to an empty list and on to a new booking.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { navigationRef } from '@/navigation';
import { initFetchPetList } from '@/store/home/requests';
import { setRecommendedAppointments } from '@/store/home/slice';
import { openStack, press, route } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import SuggestedAppointments from './SuggestedAppointments';

const { store, signIn, switchTo, answer } = withServices();

beforeAll(async () => {
  await signIn();
  // The ids can be read only after sign-in, since `!` takes `USER_INFO` to be filled.
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO!;
  await answer((on) => initFetchPetList({ clientId, userId, onSuccess: on('success') }));
});

const open = () =>
  openStack('SuggestedAppointments', {
    screens: { SuggestedAppointments },
    beyond: ['WhyAreYouComingIn', 'WhoAreWeScheduling'],
  });
const bookedPet = () => store.getState().SCHEDULE_REDUCER.PetItem?.Name;
const returnTo = () => store.getState().SCHEDULE_REDUCER.SCREEN_ON_CLOSE;

test('a vaccination is booked at once, two exams together by telephone', async () => {
  await open();
  fireEvent.press(await screen.findByText('Schedule vaccination for Mochi'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'WhyAreYouComingIn',
    params: { apptType: 1 },
  });
  expect([bookedPet(), returnTo()]).toEqual(['Mochi', 'SuggestedAppointments']);

  // Mounts the page anew, because the first press has left it for the booking screen.
  screen.unmount();
  await open();
  fireEvent.press(screen.getByText('Call to schedule comprehensive and dental exams for Biscuit'));
  // The press only opens the sheet, so the route stays; the button in the sheet is what navigates.
  expect(route()).toBe('SuggestedAppointments');
  await press(tID('petDetails/VaccinationBottomSheet/makeappointment'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ params: { apptType: 2 } });
  expect([bookedPet(), returnTo()]).toEqual(['Biscuit', 'PetDetailsScreen']);
  expect(store.getState().HOME_REDUCER.PetItem?.Name).toBe('Biscuit');
});

test('suggestions that can’t be loaded are not told to be none', async () => {
  // Empties what an earlier load left in the store: with items there, the page would list them and
  // not show the failure.
  store.dispatch(setRecommendedAppointments({ data: [] }));
  expectPrinted('Error fetching recommended appointments');
  await switchTo('next', { path: 'GetRecommendedAppointments', status: 500 });
  await open();
  const retry = await screen.findByTestId(tID('home/retry-suggestions-btn'));
  // This time the load succeeds with nothing in it, and only then may the page offer a new
  // appointment.
  await switchTo('next', { path: 'GetRecommendedAppointments', body: [] });
  fireEvent.press(retry);
  fireEvent.press(await screen.findByText('Make an appointment'));
  expect(route()).toBe('WhoAreWeScheduling');
});
