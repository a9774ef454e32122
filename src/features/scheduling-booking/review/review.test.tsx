import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clockText, formatDate } from '@/foundation/rules/dates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { beginSteps, goBack, goTo, leaveTo, navigationRef } from '@/navigation';
import { onAsk, type Question } from '@/platform/alert';
import { changeSent, kindOf } from '@/store/api/openChanges';
import { setToast } from '@/store/app/appSlice';
import { setIsAuthorized, setProfile } from '@/store/app/persistSlice';
import type { MakeAppointmentRequest } from '@/store/booking/types';
import {
  chooseTime,
  clearScheduleData,
  resetSchedule,
  setAboutPetMore,
  setAboutPetSpecies,
  setAppointmentId,
  setPetItemInSchedule,
  setReschedule,
  setSelectedAppointmentDate,
  setSelectedReasonsForVisit,
  setSelectedSlot,
  setSlotsCheckInTime,
  setUpcomingAppointments,
  setVisitHospital,
  setVisitType,
  startBooking,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT, initialState } from '@/store/scheduling/state';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import YouAreAllSet from '../confirmation/YouAreAllSet';
import EverythingLooksOk from './EverythingLooksOk';

const { store, requests, holdBack, switchTo } = withServices();

const start = new Date(2031, 2, 4, 9, 0).getTime();
const slot = {
  ...EMPTY_SLOT,
  DoctorId: 7,
  DoctorDisplayName: 'Dr.Stone',
  AppointmentStartTimeUnix: start,
  AppointmentEndTimeUnix: start + 30 * 60_000,
  AppointmentDisplayTime: '9:00 a.m.',
};

const hospital = () => ({
  HospitalId: 1201,
  HospitalName: 'Midtown',
  SlotsLoadedAt: minutesAgo(0),
});
const minutesAgo = (minutes: number) =>
  formatDate(new Date(Date.now() - minutes * 60_000), 'timestamp');
const vaccination = { AppointmentReasonId: 3, ApptTypeId: 1, Text: 'Vaccination' };

const app = () => store.getState().APP_REDUCER;
const button = () =>
  screen.getByTestId(tID('schedule/addpet/everythinglookok/screen/makeappointment'));
const bookings = async () =>
  (await requests('Apppointment')).map(({ body }) => body as MakeAppointmentRequest);

async function open() {
  await openStack('ChoseLocations', {
    screens: { EverythingLooksOk, YouAreAllSet },
    beyond: [
      'ChoseLocations',
      'WhoAreWeScheduling',
      'WhyAreYouComingIn',
      'GuestTellAboutPet',
      'HospitalDetails',
    ],
  });
  await act(async () => goTo('EverythingLooksOk'));
}

beforeEach(() => {
  store.dispatch(setIsAuthorized(false));
  store.dispatch(setToast({ show: false, message: '' }));
  store.dispatch(resetSchedule());
  store.dispatch(chooseTime({ hospital: hospital(), slot }));
  store.dispatch(setSelectedReasonsForVisit({ reasonsForVisit: [vaccination] }));
  store.dispatch(setVisitType({ AppointmentTypeId: 1, Text: 'Preventive care', Key: 1 }));
  store.dispatch(setAboutPetSpecies({ ...initialState().ABOUT_PET.SPECIES, Description: 'Dog' }));
  store.dispatch(setAboutPetMore({ ...initialState().ABOUT_PET.MORE, name: 'Pickles' }));
});

test('two taps book once what the review shows, with the last words of the note', async () => {
  const before = (await bookings()).length;
  // A day that was looked at after the time was chosen.
  store.dispatch(setSelectedAppointmentDate('2031-03-09'));
  await open();
  ['Pickles', 'Midtown', 'Tuesday, March 4', '9 a.m.', 'Dr. Stone'].forEach((text) =>
    expect(screen.getByText(text)).toBeTruthy(),
  );
  fireEvent.changeText(screen.getByTestId(tID('schedule/whatsgoingOn/screen/notes')), 'Limps');
  const letGo = holdBack('NewApppointment');
  await act(async () => {
    fireEvent.press(button());
    fireEvent.press(button());
  });
  // The visit cannot be changed while it is being booked.
  await act(async () => goBack());
  expect(route()).toBe('EverythingLooksOk');

  await letGo();
  expect(route()).toBe('YouAreAllSet');
  expect(app().HELD).toBeNull();
  const sent = (await bookings()).slice(before);
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    HospitalId: 1201,
    Appointments: [
      {
        PatientName: 'Pickles',
        DoctorName: 'Dr.Stone',
        AppointmentStartTimeIso: '2031-03-04T09:00:00',
        ClientComments: expect.stringContaining('Limps'),
      },
    ],
  });
});

test('a refused booking says so, keeps everything and can be sent again', async () => {
  store.dispatch(setSelectedReasonsForVisit({ reasonsForVisit: [vaccination], notes: 'Limps' }));
  await open();
  await switchTo('next', { path: 'NewApppointment', status: 400 });
  await press(button());
  await waitFor(() => expect(app().SHOW_TOAST).toBe(true));
  expect(screen.getByDisplayValue('Limps')).toBeTruthy();
  await press(button());
  await waitFor(() => expect(route()).toBe('YouAreAllSet'));
});

test('who leaves is told that a visit may be booked already, unless it is another pet’s', async () => {
  onAsk(() => undefined);
  await open();
  const cancel = () => press(screen.getAllByTestId(tID('login/scheduleAppointment'))[0]);
  await switchTo('lose', { path: 'NewApppointment' });
  await press(button());
  await waitFor(() => expect(app().HELD).toBeNull());
  await cancel();
  expect(screen.getByText(CommonTexts.EXIT_MAY_BE_BOOKED)).toBeTruthy();
  act(() => void store.dispatch(setAboutPetMore({ ...unknown.ABOUT_PET.MORE, name: 'Olive' })));
  expect(screen.getByText(/entered will be lost/)).toBeTruthy();
});

test('a guest hears of a booking that the app was closed over before another one is sent', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  const url = API_URLS.MAKE_AN_APPOINTMENT;
  const wish = { ...store.getState().SCHEDULE_REDUCER, BOOKING_ID: 'before' };
  const data = { HospitalId: 1201, Appointments: [{}] };
  store.dispatch(changeSent({ kind: kindOf(url, 'Pickles'), request: { url, wish, data } }));
  const before = (await bookings()).length;
  await open();
  await press(button());
  expect(questions).toMatchObject([
    { title: CommonTexts.MAY_BE_BOOKED, message: expect.stringContaining('call Midtown') },
  ]);
  expect(await bookings()).toHaveLength(before);
  await press(button());
  await waitFor(() => expect(route()).toBe('YouAreAllSet'));
});

const unknown = initialState();
const hour = 60 * 60_000;
const aMinuteAgo = {
  ...slot,
  AppointmentStartTimeUnix: Date.now() - 60_000,
  AppointmentDisplayTime: clockText(new Date(Date.now() - 60_000)),
};
const inOtherZone = { ...slot, AppointmentStartTimeUnix: start - 3 * hour };

test.each([
  ['no pet is known', () => setAboutPetMore(unknown.ABOUT_PET.MORE), 'GuestTellAboutPet'],
  ['no type is known', () => setVisitType(unknown.VISIT_TYPE), 'WhyAreYouComingIn'],
  ['no reason is known', () => setSelectedReasonsForVisit({ notes: 'Limps' }), 'WhyAreYouComingIn'],
  ['no hospital is known', () => setVisitHospital(null), 'ChoseLocations'],
  ['no time is chosen', () => setSelectedSlot(EMPTY_SLOT), 'ChoseLocations'],
  ['the time has begun', () => setSelectedSlot(aMinuteAgo), 'EverythingLooksOk'],
  ['the phone’s zone has changed', () => setSelectedSlot(inOtherZone), 'EverythingLooksOk'],
  ['the times are of later', () => setSlotsCheckInTime(minutesAgo(-180)), 'EverythingLooksOk'],
  ['the times are five minutes old', () => setSlotsCheckInTime(minutesAgo(5.9)), 'YouAreAllSet'],
  [
    'the times are six minutes old',
    () => setSlotsCheckInTime(minutesAgo(6.1)),
    'EverythingLooksOk',
  ],
])('where the button leads when %s', async (_, change, target) => {
  store.dispatch(change());
  await open();
  await press(button());
  await waitFor(() => expect(route()).toBe(target));
  expect(app().HELD).toBeNull();
});

const client = (LastVisit: string) => ({ PatientGuid: '1', Name: 'Max', LastVisit });

test.each([
  ['a guest with an injured pet', true, 'Injury', undefined],
  ['a guest with a new pet', true, 'New patient', undefined],
  ['a guest with a healthy pet', false, 'Preventive care', undefined],
  ['a client whose ill pet was never seen', true, 'Illness', client('')],
  ['a client whose ill pet is known', false, 'Illness', client('03/05/2026')],
])('%s has to promise the records, and can book then: %s', async (_, mustAgree, Text, PetItem) => {
  store.dispatch(setIsAuthorized(!!PetItem));
  store.dispatch(setPetItemInSchedule({ PetItem: PetItem ?? null }));
  const type = Text === 'New patient' ? -1 : 3;
  store.dispatch(setVisitType({ AppointmentTypeId: type, Text, Key: type }));
  await open();
  expect(!!screen.queryByText(CommonTexts.CHECKBOX_TEXT)).toBe(mustAgree);
  expect(button().props.accessibilityState?.disabled ?? false).toBe(mustAgree);
  if (mustAgree) await press(screen.getByTestId(tID('login/checkboxlabelaction')));
  await press(button());
  await waitFor(() => expect(route()).toBe('YouAreAllSet'));
  expect(screen.queryByLabelText(/undefined|null/)).toBeNull();
});

test('a client books nothing without a pet', async () => {
  const before = (await bookings()).length;
  store.dispatch(setIsAuthorized(true));
  await open();
  await press(button());
  expect(route()).toBe('WhoAreWeScheduling');
  expect(await bookings()).toHaveLength(before);
});

test('what was booked is shown, though the booking was cleared while it was sent', async () => {
  await open();
  const letGo = holdBack('NewApppointment');
  await press(button());
  // As the first page does when a push message leads there.
  act(() => void store.dispatch(clearScheduleData()));
  await letGo();
  ['Appointment scheduled!', 'Midtown', 'Tuesday, March 4', '9 a.m.'].forEach((text) =>
    expect(screen.getByText(text)).toBeTruthy(),
  );
});

test('whoever has gone elsewhere is told which visit could not be booked', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  await open();
  await switchTo('next', { path: 'NewApppointment', status: 400 });
  const letGo = holdBack('NewApppointment');
  await press(button());
  await act(async () => goTo('HospitalDetails', { hospital: hospital() }));
  await letGo();
  expect(questions).toMatchObject([
    { title: CommonTexts.NOT_SCHEDULED, message: 'Tuesday, March 4, 9 a.m., Midtown' },
  ]);
  expect(app().SHOW_TOAST).toBe(false);
});

test('a guest finds each booked visit again, to cancel it, though another booking was begun', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  await openStack('Login', {
    screens: { EverythingLooksOk, YouAreAllSet },
    beyond: ['Login', 'HaveWeMet', 'GuestTellAboutPet'],
  });
  await act(async () => goTo('EverythingLooksOk'));
  const letGo = holdBack('NewApppointment');
  await press(button());
  await act(async () => {
    beginSteps('HaveWeMet');
    store.dispatch(startBooking({}));
    goTo('GuestTellAboutPet');
  });
  await letGo();
  expect(questions.at(-1)?.title).toBe(CommonTexts.SCHEDULED);
  expect(route()).toBe('GuestTellAboutPet');
  await act(async () => leaveTo('Login'));
  expect(screen.getByText('9 a.m.')).toBeTruthy();

  const visit = { ...initialState(), Appointment: {}, cancelAppointment: 'another' };
  await act(async () => goTo('YouAreAllSet', { visit }));
  expect(screen.queryByText('9 a.m.')).toBeNull();
  await press('Close');
  expect(screen.getByText('9 a.m.')).toBeTruthy();
});

test('a time that somebody else took is said to be gone, and leads to the others of its day', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  await open();
  await switchTo('next', { path: 'NewApppointment', body: { ErrorMessage: 'Taken' } });
  await press(button());
  await waitFor(() => expect(questions.at(-1)?.title).toBe(CommonTexts.TIME_TAKEN));
  expect(app().SHOW_TOAST).toBe(false);
  await act(async () => questions.at(-1)?.buttons?.[0].onPress?.());
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ChoseLocations',
    params: { shouldTrackFocus: true },
  });
});

test('a visit that was cancelled while a client chose another time is no longer being moved', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setProfile({ ClientID: 'maya' }));
  store.dispatch(setPetItemInSchedule({ PetItem: client('03/05/2026') }));
  store.dispatch(setReschedule(true));
  store.dispatch(setAppointmentId('a1'));
  await openStack('AppointmentDetails', {
    screens: { EverythingLooksOk },
    beyond: ['AppointmentDetails', 'ChoseLocations'],
  });
  await act(async () => goTo('ChoseLocations'));
  await act(async () => goTo('EverythingLooksOk'));
  await switchTo('next', { path: 'ModifyApppointment', status: 404 });
  await switchTo('next', { path: 'GetUpComing', body: [] });
  await press(button());
  await waitFor(() => expect(route()).toBe('AppointmentDetails'));
  expect(questions).toMatchObject([{ title: AppointmentTexts.GONE, message: 'Max, Midtown' }]);
});

describe('a visit that is being moved', () => {
  const now = {
    AppointmentId: 'a1',
    ClientComments: 'Bring a towel.\n',
    Comments: 'Allergic to penicillin',
  };
  const field = () => screen.getByTestId(tID('schedule/whatsgoingOn/screen/notes'));

  beforeEach(() => {
    const moved = { AppointmentId: 'a1', Hospital: hospital(), ClientComments: 'He limps.\n' };
    store.dispatch(setIsAuthorized(true));
    store.dispatch(setUpcomingAppointments({ Appointments: [moved] }));
    store.dispatch(
      startBooking({
        PetItem: client('03/05/2026'),
        VISIT_TYPE: store.getState().SCHEDULE_REDUCER.VISIT_TYPE,
        AppointmentId: 'a1',
        MOVED_APPOINTMENT: moved,
        isReschedule: true,
        SELECTED_REASON: { reasonsForVisit: [vaccination], notes: 'He limps.' },
      }),
    );
    store.dispatch(chooseTime({ hospital: hospital(), slot }));
  });

  test.each([
    ['what its hospital has noted by now', undefined, 'Bring a towel.'],
    ['the client’s own words if he has changed them', 'He bites.', 'He bites.'],
  ])('takes along %s', async (_, typed, notes) => {
    await switchTo('next', { path: 'GetAppointmentByID', body: now });
    const letGo = holdBack('GetAppointmentByID');
    await open();
    if (typed) fireEvent.changeText(field(), typed);
    expect(button()).toBeDisabled();
    await letGo();
    expect(field()).toHaveProp('value', notes);
    await press(button());
    const [{ ClientComments, Comments }] = (await bookings()).at(-1)!.Appointments;
    expect(Comments).toBe(now.Comments);
    expect(ClientComments).toMatch(notes);
  });

  test('says so when its notes can’t be loaded', async () => {
    await switchTo('next', { path: 'GetAppointmentByID', status: 500 });
    await open();
    const retry = await screen.findByText('Try again');
    expect(button()).toBeEnabled();
    await switchTo('next', { path: 'GetAppointmentByID', body: now });
    await press(retry);
    expect(field()).toHaveProp('value', 'Bring a towel.');
  });
});
