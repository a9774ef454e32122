/*
 * Runs the step of hospital, day and time against a real store, with simulated services and a
 * mocked device. Each test opens the screen in a stack, acts on it as a client would and then
 * reads the screen or the schedule in the store. The cases cover missing permission or position,
 * failed requests, the return to the app, and which day stands after moving between screens.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { beginBooking } from '@/components/wizard/beginBooking';
import { addDays, formatDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { announce } from '@/platform/accessibility';
import { onReturnToApp } from '@/platform/appState';
import { getPosition, requestLocation } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { setToast } from '@/store/app/appSlice';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { setHospitalInfo } from '@/store/home/slice';
import type { HospitalRecord } from '@/store/hospitals/types';
import {
  resetSchedule,
  setVisitPlace,
  setReschedule,
  setSelectedAppointmentDate,
  setVisitHospital,
} from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ChoseLocations from './ChoseLocations';

// The device is replaced: location is on and permitted, and each test decides through getPosition
// what position it gets.
jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: jest.fn(async () => 'granted'),
  getPosition: jest.fn(),
}));
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn(async () => 'granted') }));
jest.mock('@/platform/accessibility');
// Returns an empty function in place of the one that ends the subscription. The callback handed in
// is kept by the mock, and comeBack calls it.
jest.mock('@/platform/appState', () => ({ onReturnToApp: jest.fn(() => () => {}) }));

const { store, signIn, switchTo, until } = withServices();
const sacramento = { Latitude: 38.58, Longitude: -121.49 };

const booking = () => store.getState().SCHEDULE_REDUCER;
/**
 * Days are counted from today, so the expectations hold whenever the tests run: 0 is today and -3
 * is three days ago.
 */
const dayIn = (days: number) => formatDate(addDays(new Date(), days), 'isoDay');

beforeEach(async () => {
  await switchTo('reset');
  store.dispatch(resetSchedule());
  store.dispatch(setHospitalInfo(null));
  // A resolved value set by one test would otherwise stay for the next, so the permission is
  // granted again here. The position fails unless a test provides one.
  jest.mocked(requestLocation).mockResolvedValue('granted');
  jest.mocked(getPosition).mockRejectedValue(new Error('No position'));
});

const open = () =>
  openStack('ChoseLocations', { screens: { ChoseLocations }, beyond: ['ContactInfo'] });

/**
 * Waits until the store marks the times of the sixty days as fetched. At the end of a test it
 * keeps that loading from running on into the next one.
 */
const allTimes = () => act(() => until((state) => state.SCHEDULE_REDUCER.IS_FETCHED_SIXTY_DAYS));

describe('a way on is on the screen', () => {
  // Help by phone is offered and nothing is loading any more, so the client is not left waiting.
  const wayOn = async () => {
    await waitFor(() => expect(screen.getByText('Call customer service')).toBeOnTheScreen());
    expect(screen.queryByLabelText('Loading')).toBeNull();
  };

  test('without the permission to locate the device', async () => {
    jest.mocked(requestLocation).mockResolvedValue('denied');
    await open();
    await wayOn();
    expect(screen.getByText('Enable location services')).toBeOnTheScreen();
  });

  test('when the device does not know where it is', async () => {
    await open();
    await wayOn();
  });

  test('while the device looks for itself in vain: the own hospital, and another place', async () => {
    // A promise that never settles: the device goes on looking for as long as the test runs.
    jest.mocked(getPosition).mockReturnValue(new Promise(() => {}));
    store.dispatch(setHospitalInfo({ HospitalId: 1201, HospitalName: 'Lorvane Midtown' }));
    await open();
    // Checked before the hospital is awaited, so the search for a place must be usable while the
    // position is still open.
    expect(screen.getAllByTestId(tID('home/findlocation-btn'))[0]).toBeEnabled();
    await screen.findByText('Lorvane Midtown');
    await allTimes();
  });

  test('when the search fails, which can be tried again', async () => {
    // Only the next request to this path fails, so the retry below gets an answer.
    await switchTo('next', { path: 'GetAllHospitalsForMobile', status: 500 });
    store.dispatch(setVisitPlace(sacramento));
    await open();
    await wayOn();
    await press('Try again');
    await waitFor(() => expect(screen.getByText('Lorvane Midtown')).toBeOnTheScreen());
    await allTimes();
  });
});

describe('back in the app', () => {
  // Calls the callback that was registered last, since an earlier one may belong to a render that
  // is gone.
  const comeBack = () => act(async () => jest.mocked(onReturnToApp).mock.lastCall?.[0]());

  test('from a call, the chosen day still stands', async () => {
    await open();
    await press('Next date');
    await comeBack();
    // One step from today gives day 1. A search started by the return would have put the day back
    // to today.
    expect(booking().SELECTED_APPOINTMENT_DATE).toBe(dayIn(1));
  });

  test('from the settings, with the permission to locate the device, hospitals are listed', async () => {
    // The first request is refused, and so is the check while the screen opens. The check is then
    // switched to granted before the return, as if the client had changed it in the settings.
    jest.mocked(requestLocation).mockResolvedValueOnce('denied');
    jest.mocked(checkPermission).mockResolvedValue('denied');
    await open();
    jest.mocked(checkPermission).mockResolvedValue('granted');
    jest.mocked(getPosition).mockResolvedValue({ latitude: 38.58, longitude: -121.49 });
    await comeBack();
    await waitFor(() => expect(screen.getByText('Lorvane Midtown')).toBeOnTheScreen());
    await allTimes();
  });
});

// The stored place means that the new permission starts no search, and so nothing resets the day.
test('beside a searched place the way to the location service goes, and the chosen day stays', async () => {
  store.dispatch(setDeviceLocationStatus(false));
  store.dispatch(setVisitPlace(sacramento));
  await open();
  await allTimes();
  await press('Next date');
  await press('Enable location services');
  expect(screen.queryByText('Enable location services')).toBeNull();
  expect(booking().SELECTED_APPOINTMENT_DATE).toBe(dayIn(1));
});

test('a place that the map service cannot locate is not passed over in silence', async () => {
  await open();
  // The store is shared by the tests, so a toast from before has to be cleared for the one below
  // to prove anything.
  store.dispatch(setToast({ show: false, message: '' }));
  await press(screen.getAllByTestId(tID('home/findlocation-btn'))[0]);
  fireEvent.changeText(screen.getByTestId(tID('schedule/filter/search')), 'Sacramento');
  const place = await screen.findByRole('button', { name: /^Select Sacramento/ });
  // The suggestion has already been found at this point; it is the lookup of its details that
  // fails.
  await switchTo('next', { path: 'place/details', body: { status: 'NOT_FOUND' } });
  fireEvent.press(place);
  await waitFor(() => expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true));
  expect(booking().VISIT_PLACE).toBeNull();
});

test('what is shown is what gets booked, after another day and after going back', async () => {
  jest.mocked(getPosition).mockResolvedValue({ latitude: 38.58, longitude: -121.49 });
  await open();
  await allTimes();
  await press('Next date');
  await press('Next date');
  // The pattern asks for a time with at least two veterinarians, so that there is a second row to
  // choose.
  await press(screen.getAllByLabelText(/[2-9] veterinarians available/)[0]);
  await press(screen.getAllByRole('checkbox')[1]);
  // Read before going on, while the sheet is still there to be read.
  const vet = screen.getAllByRole('checkbox')[1].props.accessibilityLabel;
  await press('Continue enabled');

  expect(route()).toBe('ContactInfo');
  const { SELECTED_SLOT: slot } = booking();
  // The label puts a space after the title that the slot's name lacks, and a slot without a name
  // is shown as the next available vet.
  expect(vet).toBe(slot.DoctorDisplayName?.replace('Dr.', 'Dr. ') || 'Next available vet');
  expect(formatDate(slot.AppointmentStartTimeUnix, 'isoDay')).toBe(dayIn(2));
  expect(booking().SELECTED_APPOINTMENT_DATE).toBe(dayIn(2));

  await act(async () => goBack());
  // Going back starts the step afresh: the day is today again and the chosen time is gone.
  expect(booking()).toMatchObject({
    SELECTED_APPOINTMENT_DATE: dayIn(0),
    SELECTED_SLOT: { AppointmentStartTimeUnix: 0 },
  });
  expect(announce).toHaveBeenLastCalledWith(formatDate(new Date(), 'longWeekdayAndDay'));
  await allTimes();
});

// The table is computed while the file loads, so dayIn has to be defined above it. The second row
// expects today, because a day before today cannot be booked.
test.each([
  ['stays', dayIn(3), dayIn(3)],
  ['that has passed gives way to today', dayIn(-3), dayIn(0)],
])('a day that the client is sent back to %s', async (_, given, shown) => {
  await open();
  await act(async () => goTo('ContactInfo'));
  // The day is stored while another screen is in front, and the parameter of the next navigation
  // tells the step to keep it.
  act(() => void store.dispatch(setSelectedAppointmentDate(given)));
  await act(async () => goTo('ChoseLocations', { shouldTrackFocus: true }));
  expect(booking().SELECTED_APPOINTMENT_DATE).toBe(shown);
});

test('an appointment is moved at its own hospital', async () => {
  const hospital: HospitalRecord = {
    HospitalId: 1202,
    HospitalName: 'Lorvane Land Park',
    City: 'Sacramento',
    State: 'CA',
  };
  store.dispatch(setVisitHospital(hospital));
  store.dispatch(setReschedule(true));
  await open();
  await allTimes();
  const [search] = screen.getAllByTestId(tID('home/findlocation-btn'));
  // The place comes from the city and state of the appointment's hospital, not from a search, and
  // cannot be changed.
  expect(within(search).getByText('Sacramento, CA')).toBeOnTheScreen();
  expect(search).toBeDisabled();
  // One name on the screen means that no other hospital is offered for the move.
  expect(screen.getAllByText(/^Lorvane /)).toHaveLength(1);
});

test('who keeps his position to himself finds the times of his own hospital', async () => {
  jest.mocked(requestLocation).mockResolvedValue('denied');
  await signIn();
  beginBooking({ returnTo: 'Home' });
  // The preferred hospital has to be in the store before the screen opens, since without a
  // position it is what the search can go by.
  await until((state) => state.HOME_REDUCER.PreferredHospital);
  await open();
  await allTimes();
  expect(screen.getByText('Lorvane Midtown')).toBeOnTheScreen();
  expect(screen.getAllByLabelText(/veterinarians available/)).not.toHaveLength(0);
});
