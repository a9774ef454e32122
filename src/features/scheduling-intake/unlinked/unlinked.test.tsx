/*
 * Drives the scheduling pages through a real navigation stack and store, with the services'
 * answers supplied by the test helpers. The tests press and type as a user would, then check the
 * current route, the stored booking and the requests sent. Guest tests come first; the client
 * tests share one sign-in, which is undone after them. The booking is emptied before each test, so
 * each one sets up the pet, visit type and appointments it needs.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { formatDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { type RouteName } from '@/navigation';
import { setIsAuthorized, setVisitTypePopupLoaded } from '@/store/app/persistSlice';
import type { PetItem } from '@/store/home/types';
import {
  resetSchedule,
  setContactInfo,
  setPetItemInSchedule,
  setScreenOnClose,
  setUpcomingAppointments,
  setVisitType,
} from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import Breeds from './Breeds';
import GuestValidation from './GuestValidation';
import GuestValidationEmail from './GuestValidationEmail';
import MoreAbout from './MoreAbout';
import VisitType from './VisitType';
import WhatsGoingOnPreventiveCare from './WhatsGoingOnPreventiveCare';

// The system's dialog for a date.
jest.mock('@/components/inputs/DateDialog', () => ({ DateDialog: () => null }));

const { store, signIn, requests, switchTo } = withServices();

// The store is shared by the whole file, so a pet or reason left over from one test would
// otherwise show up in the next.
beforeEach(() => {
  store.dispatch(resetSchedule());
});

/**
 * A function rather than a constant, because a dispatch replaces the state and a kept reference
 * would go stale.
 */
const booking = () => store.getState().SCHEDULE_REDUCER;

/**
 * The pages under `screens` are rendered for real; those under `beyond` are only destinations
 * whose route name is checked.
 */
const open = (first: RouteName) =>
  openStack(first, {
    screens: {
      Breeds,
      MoreAbout,
      VisitType,
      WhatsGoingOnPreventiveCare,
      GuestValidation,
      GuestValidationEmail,
    },
    beyond: ['ChoseLocations', 'GuestVerificationEmail', 'WhatsGoingOn', 'WhyAreYouComingIn'],
  });

// Also checks that Next is missing until a breed is chosen, and again until the form is complete.
test('a guest tells about a cat', async () => {
  await open('Breeds');
  expect(screen.queryByText('Next')).toBeNull();
  fireEvent.press(await screen.findByTestId(tID('schedule/addpet/breeds/petitem/pet1')));
  await press(tID('schedule/addpet/breeds/next'));
  expect(route()).toBe('MoreAbout');

  // The inputs are untidy on purpose. Digits, spaces, accented letters and hyphens drop out of the
  // name, so "Mi 2ó-a" becomes "Mia"; "black & tan" becomes "blacktan". Weight is tidied on blur:
  // "00" is emptied, and "09 lb" ends up as "9".
  const form = (field: string) => screen.getByTestId(tID(`schedule/addpet/moreabout/${field}`));
  fireEvent.changeText(form('petname'), 'Mi 2ó-a');
  fireEvent.changeText(form('petColor'), 'black & tan');
  fireEvent.changeText(form('weight'), '00');
  fireEvent(form('weight'), 'blur');
  expect(form('weight').props.value).toBe('');
  fireEvent.changeText(form('weight'), '09 lb');
  fireEvent(form('weight'), 'blur');
  for (const answer of ['gender/1', 'spayed/0'])
    await press(tID(`schedule/addpet/moreabout/${answer}`));
  // Name, color, weight, gender and spaying are answered by now; the birthday alone still holds
  // Next back.
  expect(screen.queryByText('Next')).toBeNull();
  const birthday = tID('AddPet/Steps/TellUsAboutYourPet/PetDetails/petbirthday');
  // Months count from zero in `Date`, so 2 is March and the stored birthday reads 03/07/2021.
  fireEvent(screen.getByTestId(birthday), 'select', new Date(2021, 2, 7));
  await press('Next');

  expect(route()).toBe('WhyAreYouComingIn');
  expect(booking().ABOUT_PET).toMatchObject({ SPECIES: { Description: 'Cat' } });
  expect(booking().ABOUT_PET.MORE).toEqual({
    name: 'Mia',
    gender: 'Female',
    isSpayed: 'No',
    petBirthday: '03/07/2021',
    weight: '9',
    color: 'blacktan',
  });
});

// The guest may move on only after the code was sent: a failed request keeps them on the page, and
// a new tick tries again.
test('a code is on its way before the guest is asked for it', async () => {
  store.dispatch(
    setContactInfo({ ...booking().CONTACT_INFO, phone: '916-555-0101', email: 'ana@example.com' }),
  );
  await open('GuestValidation');
  await press('Use email to verify >');
  expect(route()).toBe('GuestValidationEmail');
  expect(await requests('ProcessSendOtp')).toEqual([]);

  const tick = () => press(tID('guest-validation/select-email/0'));
  // Makes the next request for a code fail with status 500; the one after it succeeds.
  await switchTo('next', { path: 'ProcessSendOtp', status: 500 });
  await tick();
  await waitFor(async () => expect(await requests('ProcessSendOtp')).toHaveLength(1));
  // This press only takes the tick away. It sends nothing, which the total of two requests further
  // down confirms.
  await tick();
  expect(route()).toBe('GuestValidationEmail');

  await tick();
  await waitFor(() => expect(route()).toBe('GuestVerificationEmail'));
  // The first entry is the failed attempt, so the body is checked on the second.
  const sent = await requests('ProcessSendOtp');
  expect(sent).toHaveLength(2);
  expect(sent[1].body).toMatchObject({
    SendType: 1,
    Email: 'ana@example.com',
    PhoneNumber: '916-555-0101',
  });
  expect(booking().securityCode).not.toBe('');
});

describe('a client', () => {
  beforeAll(() => signIn());
  // `void` discards the action that `dispatch` returns. Resetting the booking does not sign the
  // user out, so it is done here.
  afterAll(() => void store.dispatch(setIsAuthorized(false)));

  // Counted from today, 365 days of 86,400,000 ms each, so the plan doesn't expire as the test
  // ages.
  const nextYear = formatDate(new Date(Date.now() + 365 * 86_400_000), 'isoDay');
  const bella: PetItem = {
    PatientGuid: '1',
    Name: 'Bella',
    SpeciesKey: 'Canine',
    LastVisit: '03/05/2026',
  };
  // The date of the single service decides about the exam: a date leaves it bookable, null
  // switches it off.
  const withPlan = (NextAvailableDate: string | null): PetItem => ({
    ...bella,
    IsVWP: true,
    PatientSchedulerService: {
      VWPExpirationDate: nextYear,
      Services: [{ ServiceID: 1, NextAvailableDate, LastProvidedDate: null }],
    },
  });

  test.each([
    ['was here before', bella, 'Preventive Care', 'New Patient', 'WhatsGoingOnPreventiveCare'],
    ['is new', { ...bella, LastVisit: '' }, 'New Patient', 'Preventive Care', 'WhatsGoingOn'],
  ])('whose pet %s chooses the visit', async (_, PetItem, offered, missing, next) => {
    store.dispatch(setPetItemInSchedule({ PetItem }));
    // The emergency notice shows only for a client who came from the pet's details and while its
    // flag is set, so both are prepared before the page opens.
    store.dispatch(setScreenOnClose('PetDetails'));
    store.dispatch(setVisitTypePopupLoaded(true));
    await open('VisitType');
    await press('Continue');
    expect(screen.queryByText('Is this an emergency?')).toBeNull();
    fireEvent.press(await screen.findByText(offered));
    // Checked after the offered type has appeared; on a list that is still empty this would pass
    // without proving anything.
    expect(screen.queryByText(missing)).toBeNull();
    await press(tID('schedule/visittype/next'));
    expect(route()).toBe(next);
  });

  // Each row gives the pet, the reasons in their order, then whether the dental advice and the
  // exam notice show. Without a plan the exam is missing. With a bookable exam the routine visit
  // gives way to it. With the exam switched off both are listed, and the star points to the
  // notice.
  test.each([
    ['no plan', bella, ['Vaccination', 'Routine visit'], false, false],
    ['a plan', withPlan(nextYear), ['Vaccination', 'Comprehensive exam'], true, false],
    [
      'a plan without an exam',
      withPlan(null),
      ['Vaccination', 'Comprehensive exam*', 'Routine visit'],
      false,
      true,
    ],
  ])('is offered preventive care for a pet with %s', async (_, PetItem, texts, dental, notice) => {
    store.dispatch(setPetItemInSchedule({ PetItem }));
    await open('WhatsGoingOnPreventiveCare');
    await screen.findByText('Vaccination');
    expect(
      screen.getAllByTestId(/Vistforreasons.*name-img$/).map((each) => each.props.children),
    ).toEqual(texts);
    expect(!!screen.queryByText(/professional dental cleaning/)).toBe(dental);
    expect(!!screen.queryByText(/^\*Scheduling a comprehensive exam/)).toBe(notice);
  });

  test('is asked about an appointment for the same, and goes on with the note', async () => {
    const appointment = {
      AppointmentId: 'a1',
      PatientName: 'Bella',
      ParentReason: 'Preventive Care',
    };
    // Name and visit type match the appointment, which is what makes the page stop and ask.
    store.dispatch(setPetItemInSchedule({ PetItem: bella }));
    store.dispatch(setUpcomingAppointments({ Appointments: [appointment] }));
    store.dispatch(setVisitType({ ...booking().VISIT_TYPE, Text: 'Preventive Care' }));
    await open('WhatsGoingOnPreventiveCare');
    fireEvent.changeText(
      screen.getByTestId(tID('schedule/whatsgoingvwpnwp/screen/notes-txt')),
      'Afraid of cats',
    );
    fireEvent.press(await screen.findByText('Routine visit'));
    await press(tID('schedule/whatsgoingvwpnwp/screen/next-btn'));
    // Still on the same page: the modal is waiting for an answer.
    expect(route()).toBe('WhatsGoingOnPreventiveCare');
    await press('Yes, schedule new');
    expect(route()).toBe('ChoseLocations');
    // The note was typed before the reason was chosen, and has to survive both the storing of the
    // reason and the detour through the modal.
    expect(booking().REASONS.SELECTED_REASON).toMatchObject({
      notes: 'Afraid of cats',
      reasonsForVisit: [{ Text: 'Routine visit' }],
    });
  });
});
