/*
 * Drives the booking screens through a navigation stack and a store, then checks the route, the
 * stored schedule and the requests sent. The tests share one store, so the schedule is reset and
 * given a place before each of them; a test then dispatches what its screen needs to find there
 * and opens it. The date dialog is a mock that draws nothing, so a day is confirmed by calling the
 * props it last received.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateDialog } from '@/components/inputs/DateDialog';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo, type RouteName } from '@/navigation';
import { initSetAppoitmentTimes } from '@/store/hospitals/requests';
import {
  resetSchedule,
  setContactInfo,
  setVisitPlace,
  setSelectedAppointmentDate,
  setSelectedHospitals,
  setSelectedSlot,
  setVisitHospital,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ChoseLocations from '../choose/ChoseLocations';
import CalendarOverlayScreen from './CalendarOverlayScreen';
import GuestVerificationEmail from './GuestVerificationEmail';
import ShowMapOverlayScreen from './ShowMapOverlayScreen';
import SlotAvailability from './SlotAvailability';

// The system's dialog for a date.
jest.mock('@/components/inputs/DateDialog', () => ({ DateDialog: jest.fn(() => null) }));

const { store, requests, until } = withServices();

/**
 * Reads the state anew on each call; a copy kept in a variable would not show later dispatches.
 */
const booking = () => store.getState().SCHEDULE_REDUCER;
const dayIn = (days: number) => addDays(new Date(), days);
const allTimes = () => act(() => until((state) => state.SCHEDULE_REDUCER.IS_FETCHED_SIXTY_DAYS));

/**
 * Login is the bottom of the stack and the wanted screen is opened on top of it, which is why
 * going back can end at Login.
 */
async function open(name: RouteName) {
  await openStack('Login', {
    screens: {
      CalendarOverlayScreen,
      ChoseLocations,
      GuestVerificationEmail,
      ShowMapOverlayScreen,
      SlotAvailability,
    },
    beyond: ['Login', 'HaveWeMet', 'ContactInfo', 'YouAreAllSet'],
  });
  await act(async () => goTo(name));
}

beforeEach(() => {
  // The reset comes first so that it cannot undo the place set after it.
  store.dispatch(resetSchedule());
  store.dispatch(setVisitPlace({ Latitude: 38.58, Longitude: -121.49 }));
});

test('a right code books the visit, once a wrong one is corrected', async () => {
  // The start is in milliseconds, so adding 1_800_000 makes a visit of 30 minutes.
  const start = Number(dayIn(3));
  store.dispatch(setContactInfo({ ...booking().CONTACT_INFO, email: 'ana@example.com' }));
  store.dispatch(setVisitHospital({ HospitalId: 1201 }));
  store.dispatch(
    setSelectedSlot({
      ...EMPTY_SLOT,
      AppointmentDisplayTime: '9:00 a.m.',
      AppointmentStartTimeUnix: start,
      AppointmentEndTimeUnix: start + 1_800_000,
    }),
  );
  await open('GuestVerificationEmail');
  await press('Send again text');
  await screen.findByText(CommonTexts.EMAILED_YOU_AGAIN);

  // The whole code goes into the first cell; the screen has to spread it over the others.
  const enter = async (code: string) => {
    fireEvent.changeText(screen.getByTestId(tID('otp/cell-0')), code);
    await press('Verify');
  };
  await enter('111111');
  await screen.findByText(CommonTexts.VERIFY_ERROR);
  // The sixth cell still holds the last digit of 111111, so the wrong code has been spread and
  // stays there to be corrected. No booking request may have gone out by now; after the right code
  // there must be exactly one.
  await waitFor(() => expect(screen.getByTestId(tID('otp/cell-5')).props.value).toBe('1'));
  expect(await requests('Apppointment')).toHaveLength(0);

  await enter('123456');
  await waitFor(() => expect(route()).toBe('YouAreAllSet'));
  expect(await requests('Apppointment')).toHaveLength(1);
  // Going back from the last page has to skip the code screen, so a booked visit cannot be
  // submitted again from there.
  await act(async () => goBack());
  expect(route()).toBe('Login');
});

test('a time chosen beside the map is kept with its hospital', async () => {
  const day = formatDate(dayIn(1), 'isoDay');
  store.dispatch(setSelectedAppointmentDate(day));
  await open('ShowMapOverlayScreen');
  await allTimes();
  // There is no Next button at all until a time has been chosen.
  expect(screen.queryByText('Next')).toBeNull();
  const [first, second] = booking().NEAREST_HOSPITALS;
  expect(screen.getByLabelText(`Map showing ${first.HospitalName}`)).toBeOnTheScreen();
  const pages = screen.getByTestId(
    tID('schedule/whereandwhere/showMapOverlayScreen/hospital-list'),
  );
  // An offset of 480 on a page 480 wide is one full page: 480 / 480 = 1, the index of the second
  // hospital.
  const size = { width: 480, height: 600 };
  fireEvent.scroll(pages, {
    nativeEvent: { contentOffset: { x: 480, y: 0 }, contentSize: size, layoutMeasurement: size },
  });
  expect(screen.getByLabelText(`Map showing ${second.HospitalName}`)).toBeOnTheScreen();

  await press(screen.getAllByLabelText(/ 1 veterinarians available/)[0]);
  // Read after the press, because choosing the time is what stores the hospital. The summary text
  // must end with that hospital's name.
  const { VISIT_HOSPITAL: hospital } = booking();
  expect(screen.getByText(new RegExp(`, ${hospital?.HospitalName}$`))).toBeOnTheScreen();
  await press('Next');
  expect(route()).toBe('ContactInfo');
  expect(formatDate(booking().SELECTED_SLOT.AppointmentStartTimeUnix, 'isoDay')).toBe(day);
});

test('the day chosen in the calendar is the one whose times are shown', async () => {
  await open('CalendarOverlayScreen');
  const day = dayIn(1);
  // The anchor and the comma tie the match to a label that begins with exactly this day, whatever
  // follows it.
  await press(new RegExp(`^${formatDate(day, 'longWeekdayAndDay')},`));
  await press(CommonTexts.SELECT_DATE);
  expect(route()).toBe('ChoseLocations');
  expect(booking().SELECTED_APPOINTMENT_DATE).toBe(formatDate(day, 'isoDay'));
  // Waits for the fetch to finish, so its updates do not arrive after the test is over.
  await allTimes();
});

test('another day of the selected hospital needs another time', async () => {
  store.dispatch(setSelectedHospitals({ HospitalId: 1201, HospitalName: 'Lorvane Midtown' }));
  store.dispatch(initSetAppoitmentTimes({}));
  await allTimes();
  await open('SlotAvailability');
  // A function, so that each check looks at the button as it is now.
  const next = () => screen.getByRole('button', { name: 'Next' });
  const showNextFreeDay = async () => {
    // Taken before the dialog is used, since confirming a day can change the next free one. The
    // second call therefore works with the value of that moment.
    const day = booking().NEXT_AVAILABILITY_DATE;
    await press('See calendar');
    // The last call's props belong to the newest render, so this onConfirm is the current one and
    // not one from before the calendar was opened.
    await act(async () => jest.mocked(DateDialog).mock.lastCall![0].onConfirm(readDate(day)!));
    expect(booking().SELECTED_APPOINTMENT_DATE).toBe(day);
  };
  await showNextFreeDay();
  expect(next()).toBeDisabled();
  await press(screen.getAllByLabelText(/ slot$/)[0]);
  expect(next()).toBeEnabled();
  // A time is chosen at this point; moving to another day must drop it and turn Next off again.
  await showNextFreeDay();
  expect(next()).toBeDisabled();
  expect(booking().SELECTED_SLOT).toEqual(EMPTY_SLOT);
});
