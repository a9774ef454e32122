import { act, fireEvent, screen } from '@testing-library/react-native';
import { bookActionItem } from '@/components/appointments/bookActionItem';
import { tID } from '@/foundation/theme/scaling';
import { goBack, type RouteName } from '@/navigation';
import { setToast } from '@/store/app/appSlice';
import { setAllPetList, setPetList } from '@/store/home/slice';
import type { PetItem, RecommendedAppointment } from '@/store/home/types';
import {
  resetSchedule,
  setAllReasonsForVisit,
  setAppointmentId,
  setPetItemInSchedule,
  setReschedule,
  setSelectedReasonsForVisit,
} from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import WhoAreWeScheduling from './client-pet/WhoAreWeScheduling';
import WhatsGoingOn from './illness/WhatsGoingOn';
import NotesForTheVet from './notes/NotesForTheVet';
import WhyAreYouComingIn from './reasons/WhyAreYouComingIn';

const { store, signIn, holdBack, switchTo, until } = withServices();

beforeAll(() => signIn());
beforeEach(() => {
  store.dispatch(resetSchedule());
});

const booking = () => store.getState().SCHEDULE_REDUCER;
const pressAt = (testID: string, place = 0) => press(screen.getAllByTestId(testID)[place]);
const back = () => act(async () => goBack());
const type = (text: string) =>
  fireEvent.changeText(screen.getByTestId(tID('schedule/whatsgoingOn/screen/notes')), text);

const reason = 'schedule/whyareyoucomingin/checkbox';
const illnesses = tID('schedule/whatsgoingOn/screen/VistforIllnessreasons');
const injuries = tID('schedule/whatsgoingOn/screen/VistforInjuryreasons');
const next = 'schedule/whyareyoucomingin/next';

const max: PetItem = {
  PatientGuid: '1',
  Name: 'Max',
  SpeciesKey: 'Canine',
  LastVisit: '03/05/2026',
};

const open = (first: RouteName) =>
  openStack(first, {
    screens: { WhoAreWeScheduling, WhyAreYouComingIn, WhatsGoingOn, NotesForTheVet },
    beyond: ['ChoseLocations', 'AppointmentDetails'],
  });

test('a pet is chosen among dogs and cats, and ends a reschedule', async () => {
  const pet = (Name: string, more: Partial<PetItem>) => ({
    ...max,
    PatientGuid: Name,
    Name,
    ...more,
  });
  const archived = pet('Juniper', { HidePet: true });
  const others = [pet('Kiwi', { SpeciesKey: 'Avian' }), pet('Oliver', { DeceasedPet: true })];
  store.dispatch(setPetList({ data: [max, ...others] }));
  store.dispatch(setAllPetList({ data: [archived, max, ...others] }));
  store.dispatch(setReschedule(true));
  await open('WhoAreWeScheduling');
  const tiles = () => screen.getAllByTestId(/petlistview\/pet0$/).length;
  expect(tiles()).toBe(1);
  await pressAt(tID('home/archived-btn'));
  expect(tiles()).toBe(2);
  await pressAt(tID('schedule/whoareweschedule/petlistview/pet0'), 1);
  expect(route()).toBe('WhyAreYouComingIn');
  expect(booking()).toMatchObject({ PetItem: archived, isReschedule: false });
});

test('a note stays with its pet', async () => {
  store.dispatch(setAllPetList({ data: [max, { ...max, PatientGuid: '2', Name: 'Bella' }] }));
  store.dispatch(setPetList({ data: store.getState().HOME_REDUCER.AllPetList }));
  await open('WhoAreWeScheduling');
  const choose = (place: number) =>
    pressAt(tID('schedule/whoareweschedule/petlistview/pet0'), place);
  await choose(0);
  act(() => void store.dispatch(setSelectedReasonsForVisit({ notes: 'Limps' })));
  await back();
  await choose(0);
  expect(booking().REASONS.SELECTED_REASON).toEqual({ notes: 'Limps' });
  await back();
  await choose(1);
  expect(booking()).toMatchObject({
    PetItem: { Name: 'Bella' },
    REASONS: { SELECTED_REASON: null },
  });
});

test('a suggested visit whose pet did not load asks for the pet, then goes on with its reason', async () => {
  store.dispatch(setPetList({ data: [] }));
  store.dispatch(setAllPetList({ data: [] }));
  await open('AppointmentDetails');
  await switchTo('next', { path: 'GetMobilePatientDetails', status: 500 });
  const item = { PatientId: 'unknown', AppointmentType: 'Vaccination', RecommendationsCTA: '' };
  await act(async () => bookActionItem(item as RecommendedAppointment, 'AppointmentDetails'));
  expect(route()).toBe('WhoAreWeScheduling');

  fireEvent.press(await screen.findByText('Try again'));
  fireEvent.press(await screen.findByText('Biscuit'));
  await act(async () => {});
  expect(route()).toBe('WhyAreYouComingIn');
  expect(booking().PetItem?.Name).toBe('Biscuit');
  expect(screen.getAllByLabelText('Checkbox checked')).toBeTruthy();
  await back();
  await back();
  expect(route()).toBe('AppointmentDetails');
});

describe('with a known pet', () => {
  beforeEach(() => store.dispatch(setPetItemInSchedule({ PetItem: max })));

  test('an illness and an injury need one detail each, also after the list was loaded anew', async () => {
    await open('WhyAreYouComingIn');
    await act(() => until(() => booking().REASONS.REASONS_LIST.length));
    for (const row of [1, 2, 3]) await pressAt(reason + row);
    await pressAt(next);
    expect(route()).toBe('WhatsGoingOn');
    expect(booking()).toMatchObject({ SELECTED_APPT_TYPE: [3, 4], VISIT_TYPE: { Text: 'Injury' } });

    const proceed = () => pressAt(next, screen.getAllByTestId(next).length - 1);
    await pressAt(illnesses, 0);
    await pressAt(illnesses, 1);
    await proceed();
    expect(route()).toBe('WhatsGoingOn');

    const loadedAnew = booking().REASONS.REASONS_LIST.map((each) => ({ ...each }));
    act(() => void store.dispatch(setAllReasonsForVisit(loadedAnew)));
    await pressAt(illnesses, 1);
    await pressAt(injuries, 1);
    await proceed();
    expect(route()).toBe('NotesForTheVet');
    expect(booking().REASONS.SELECTED_REASON?.reasonsForVisit?.map(({ Text }) => Text)).toEqual([
      'Limping',
      'Coughing or sneezing',
      'Vaccination needed',
    ]);
  });

  test('reasons that didn’t load are asked for again, and missed only where they show', async () => {
    store.dispatch(setToast({ show: false, message: '' }));
    await switchTo('next', { path: 'GetSchedulerReasons', status: 500, times: 2 });
    const letGo = holdBack('GetSchedulerReasons');
    await open('WhyAreYouComingIn');
    await letGo();
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
    await pressAt(reason + 2);
    await pressAt(next);
    await screen.findByText(/^We couldn’t load the reasons/);
    await press('Try again');
    await screen.findAllByTestId(illnesses);
  });

  test('a note is kept on the way back and forth', async () => {
    await open('WhyAreYouComingIn');
    await pressAt(reason + 1);
    await pressAt(next);
    type('Afraid of cats');
    await back();
    await pressAt(next);
    expect(screen.getByDisplayValue('Afraid of cats')).toBeTruthy();
    type('Afraid of dogs');
    await pressAt(tID('addpet/NotesForTheVet/nextbtn'));
    expect(route()).toBe('ChoseLocations');
    expect(booking().REASONS.SELECTED_REASON).toMatchObject({
      notes: 'Afraid of dogs',
      reasonsForVisit: [{ Text: 'Vaccination needed' }],
    });
  });

  describe('that has an appointment for the same, booked on another phone', () => {
    const appointment = {
      AppointmentId: 'a1',
      PatientName: 'Max',
      ParentReason: 'Illness',
      Patient: { PatientId: max.PatientGuid! },
    };
    const sheet = () => screen.queryByText(/already has an appointment/);
    const submit = async (body = [appointment]) => {
      await switchTo('next', { path: 'GetUpComing', body });
      await open('WhyAreYouComingIn');
      await act(() => until(() => booking().APPOINTMENTS));
      await pressAt(reason + 2);
      await pressAt(next);
    };

    test('the user may look at it', async () => {
      await submit();
      await pressAt('home/addapet-btn');
      expect(route()).toBe('AppointmentDetails');
      expect(booking().Appointment).toMatchObject(appointment);
    });

    test('the user may book another one', async () => {
      await submit();
      expect(route()).toBe('WhyAreYouComingIn');
      await pressAt('whatsgoingon/callahospitalnearyou-btn');
      expect(route()).toBe('WhatsGoingOn');
      expect(sheet()).toBeNull();
    });

    test('nobody is asked about the appointment that is being moved', async () => {
      store.dispatch(setReschedule(true));
      store.dispatch(setAppointmentId('a1'));
      await submit();
      expect(route()).toBe('WhatsGoingOn');
    });

    test('nobody is asked about that of another pet with this name', async () => {
      await submit([{ ...appointment, Patient: { PatientId: '2' } }]);
      expect(route()).toBe('WhatsGoingOn');
    });
  });
});
