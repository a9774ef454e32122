import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { version } from '@/foundation/identity';
import { UNSURE } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { closePages, goBack, goTo } from '@/navigation';
import { onAsk, type Question } from '@/platform/alert';
import { events } from '@/platform/calendar.web';
import { askForReview } from '@/platform/storeReview';
import {
  setAppVersion,
  setDisplayedRatingPopUp,
  setIsAuthorized,
  updateGuestUserCreatedAppointments,
} from '@/store/app/persistSlice';
import type { GuestBooking } from '@/store/booking/types';
import type { PetItem } from '@/store/home/types';
import {
  resetSchedule,
  setAboutPetMore,
  setAppointment,
  setPetItemInSchedule,
  setSelectedReasonsForVisit,
  setSelectedSlot,
  setUpcomingAppointments,
  setVisitHospital,
  setVisitType,
  updateAppointments,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT, initialState } from '@/store/scheduling/state';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { askForRating } from './askForRating';
import YouAreAllSet from './YouAreAllSet';

jest.mock('@/platform/calendar', () => jest.requireActual('@/platform/calendar.web'));
jest.mock('@/platform/storeReview', () => ({
  canAskForReview: async () => true,
  askForReview: jest.fn(async () => true),
}));

const { store, requests, holdBack, switchTo } = withServices();

const start = new Date(2031, 2, 4, 9, 0).getTime();
const slot = {
  ...EMPTY_SLOT,
  AppointmentStartTimeUnix: start,
  AppointmentEndTimeUnix: start + 30 * 60_000,
  AppointmentDisplayTime: '9:00 a.m.',
};

const schedule = () => store.getState().SCHEDULE_REDUCER;
const yes = 'addpet/exit/back-modal';
const titles = () => events.map(({ title }) => title);

async function open() {
  await openStack('Login', {
    screens: { YouAreAllSet },
    beyond: ['Login', 'ChoseLocations'],
  });
  await act(async () =>
    goTo('YouAreAllSet', { visit: { ...schedule(), cancelAppointment: '42' } }),
  );
}

beforeEach(() => {
  events.splice(0);
  store.dispatch(setIsAuthorized(false));
  store.dispatch(resetSchedule());
  store.dispatch(setVisitHospital({ HospitalId: 1201, HospitalName: 'Midtown' }));
  store.dispatch(setSelectedSlot(slot));
  store.dispatch(setVisitType({ AppointmentTypeId: 3, Text: 'Illness', Key: 3 }));
  store.dispatch(setAboutPetMore({ ...initialState().ABOUT_PET.MORE, name: 'Pickles' }));
});

test('a refused cancel is told and changes nothing; the next one forgets the visit', async () => {
  const bookings = ['pickles_illness', 'pickles_injury'].map(
    (appointmentType) => ({ appointmentType }) as GuestBooking,
  );
  store.dispatch(updateGuestUserCreatedAppointments({ appointmentData: bookings }));
  await open();
  await press(tID('schedule/steps/youareallset/add-to-calendar-btn'));
  await waitFor(() => expect(titles()).toEqual(["Pickles's visit | 9 a.m. | Midtown"]));

  await press(tID('schedule/steps/youareallset/cancel-btn'));
  await press(tID(yes));
  await screen.findByText(CommonTexts.NO_CHANGES_MADE, { exact: false });
  expect(titles()).toHaveLength(1);
  // A message asks for a sign-in: the only page where the visit can be cancelled stays below.
  await act(async () => goTo('Login'));
  await act(async () => goBack());
  expect(route()).toBe('YouAreAllSet');

  const before = (await requests('CancelApppointment')).length;
  await switchTo('next', { path: 'CancelApppointment', body: { ErrorCode: 200 } });
  await act(async () => {
    fireEvent.press(screen.getByTestId(tID(yes)));
    fireEvent.press(screen.getByTestId(tID(yes)));
  });
  await screen.findByText(CommonTexts.APPOINTMENT_CANCELLED);
  expect(await requests('CancelApppointment')).toHaveLength(before + 1);
  expect(titles()).toEqual([]);
  expect(store.getState().PERSIST_REDUCER.GUEST_USER_CREATED_APPOINTMENTS).toEqual([bookings[1]]);
  await press(tID('components/common/emailSent/email-sent'));
  expect(route()).toBe('Login');
});

test.each([
  ['gets no answer', {}],
  ['is answered by services that broke down', { status: 500 }],
])(
  'a guest whose cancel %s is told to ask the hospital, also at the next press',
  async (_, line) => {
    await open();
    await press(tID('schedule/steps/youareallset/cancel-btn'));
    await switchTo('lose', { path: 'CancelApppointment', ...line });
    await press(tID(yes));
    await screen.findByText(UNSURE.CANCELLATION);
    // By now there is nothing left to cancel.
    await press(tID(yes));
    await screen.findByText(UNSURE.CANCELLATION);
  },
);

test('a guest who has left finds the visit again when it could not be cancelled', async () => {
  await open();
  await press(tID('schedule/steps/youareallset/cancel-btn'));
  await switchTo('next', { path: 'CancelApppointment', status: 500 });
  const letGo = holdBack('CancelApppointment');
  await press(tID(yes));
  await act(async () => closePages('YouAreAllSet'));
  expect(route()).toBe('Login');
  await letGo();
  expect(route()).toBe('YouAreAllSet');
});

test('a guest who goes back is asked, and closes the wizard', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  await open();
  await act(async () => goBack());
  expect(route()).toBe('YouAreAllSet');
  await act(async () => questions.at(-1)?.buttons?.[1].onPress?.());
  expect(route()).toBe('Login');
  expect(schedule().SELECTED_SLOT).toEqual(EMPTY_SLOT);
});

test('a reschedule moves the booked visit with its own remarks, not those of one seen since', async () => {
  const booked = { AppointmentId: '42', Comments: 'Ring the bell' };
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setAppointment(booked));
  store.dispatch(setSelectedReasonsForVisit({ reasonsForVisit: [], notes: 'He limps.' }));
  await open();
  store.dispatch(setAppointment({ AppointmentId: '7', Comments: 'Muzzle' }));
  await press(tID('schedule/steps/youareallset/reschedule-btn'));
  await press(tID(yes));
  expect(route()).toBe('ChoseLocations');
  expect(schedule()).toMatchObject({
    isReschedule: true,
    AppointmentId: '42',
    MOVED_APPOINTMENT: booked,
  });
  // What the hospital has noted since replaces words that the client hasn't changed.
  store.dispatch(updateAppointments([{ AppointmentId: '42', ClientComments: 'Bring a towel.' }]));
  expect(schedule().REASONS.SELECTED_REASON?.notes).toBe('Bring a towel.');
});

test('a visit that its hospital has moved since is shown, and cancelled, at its new time', async () => {
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setPetItemInSchedule({ PetItem: { Name: 'Max' } as PetItem }));
  await open();
  // A list that was loaded before the booking says nothing about it.
  act(() => void store.dispatch(setUpcomingAppointments({ Appointments: [] })));
  expect(screen.getByText('Appointment scheduled!')).toBeVisible();
  const listed = { AppointmentId: '42', AppointmentTime: '2031-03-05T16:00:00' };
  await act(async () => {
    store.dispatch(setUpcomingAppointments({ Appointments: [listed] }));
  });
  for (const text of ['Wednesday, March 5', '4 p.m.']) expect(screen.getByText(text)).toBeTruthy();
  await press(tID('schedule/steps/youareallset/add-to-calendar-btn'));
  await waitFor(() => expect(titles()).toEqual(["Max's visit | 4 p.m. | Midtown"]));
  await switchTo('next', { path: 'CancelApppointment', body: { ErrorCode: 200 } });
  await press(tID('schedule/steps/youareallset/cancel-btn'));
  await press(tID(yes));
  await waitFor(() => expect(titles()).toEqual([]));
});

test.each([
  ['the third time', version, 2, true, 3],
  ['not a fifth time', version, 4, false, 4],
  ['anew for a new version', 'older', 4, true, 1],
])('a rating is asked for %s', async (_, shownFor, count, isAsked, countAfter) => {
  jest.mocked(askForReview).mockClear();
  store.dispatch(setAppVersion(shownFor));
  store.dispatch(setDisplayedRatingPopUp(count));
  await askForRating();
  expect(askForReview).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  expect(store.getState().PERSIST_REDUCER.DISPLAYED_RATING_POPUP).toBe(countAfter);
});
