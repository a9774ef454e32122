import { act, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { handleCalendarEvents } from '@/foundation/device/calendar';
import { calendarRecord } from '@/foundation/rules/appointments';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goBack, goTo } from '@/navigation';
import { events } from '@/platform/calendar.web';
import { initSetAppointments } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initFetchPetList } from '@/store/home/requests';
import { setAllPetList } from '@/store/home/slice';
import { clearScheduleData, setUpcomingAppointments } from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import AppointmentDetails from './AppointmentDetails';

jest.mock('@/components/overlays/showToast');
jest.mock('@/platform/calendar', () => jest.requireActual('@/platform/calendar.web'));

const { store, signIn, answer, holdBack, switchTo, until, requests } = withServices();

const schedule = () => store.getState().SCHEDULE_REDUCER;
const open = (isWanted = isBiscuits) =>
  openStack('Home', { screens: { AppointmentDetails }, beyond: ['Home', 'ChoseLocations'] }).then(
    () =>
      act(async () =>
        goTo('AppointmentDetails', { appointment: schedule().APPOINTMENTS!.find(isWanted)! }),
      ),
  );

const load = () => {
  const clientId = store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid;
  return answer((on) =>
    initSetAppointments({ clientId, onSuccess: on('success'), onFailure: on('failure') }),
  );
};

beforeAll(async () => {
  await signIn();
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO!;
  await answer((on) =>
    initFetchPetList({ clientId, userId, onSuccess: on('success'), onFailed: on('failure') }),
  );
});

beforeEach(async () => {
  await switchTo('reset');
  await load();
});

const isBiscuits = ({ AppointmentId }: UpcomingAppointment) => AppointmentId === 'APT-3001';

const minutes = 60_000;
const hours = 60 * minutes;
const days = 24 * hours;
const elsewhere = {
  IsMeridorHospital: false,
  Hospital: { HospitalId: 1201, IsMeridorHospital: false },
};
const inPerson = ['Reschedule appointment', 'Cancel appointment'];
const call = 'Call hospital 916-555-1201';

test.each<[string, number, Partial<UpcomingAppointment>, string[]]>([
  ['within a week', 7 * days - hours, {}, [...inPerson, 'Confirm appointment']],
  ['later', 7 * days + minutes, {}, inPerson],
  ['confirmed', days, { AppointmentStatusCode: 2 }, [...inPerson, 'Confirmed']],
  ['of another practice system', days, elsewhere, inPerson],
  ['about to start', 10 * minutes, {}, inPerson],
  ['fixed', days, { AppointmentStatusCode: 5 }, ['Cancel appointment']],
  [
    'of a reason that takes a call',
    days,
    { AppointmentReasonId: 120 },
    ['Cancel appointment', 'Confirm appointment'],
  ],
  ['of a bird', 9 * days, { Patient: { PatientId: petIds.kiwi } }, ['Cancel appointment']],
  ['virtual, about to start', 10 * minutes, { VisitModeID: 2 }, ['Cancel appointment', 'Join now']],
  [
    'virtual, soon',
    20 * minutes,
    { VisitModeID: 2 },
    ['Cancel appointment', 'Confirm appointment', 'Join soon'],
  ],
  [
    'virtual, missed',
    -16 * minutes,
    { VisitModeID: 2, AppointmentStatusCode: 2 },
    ['Cancel appointment', 'Confirmed', call],
  ],
])('what can be done with a visit %s', async (_, startsIn, change, actions) => {
  const visit = schedule().APPOINTMENTS!.find(isBiscuits)!;
  const AppointmentTimeUtc = `/Date(${Date.now() + startsIn})/` as const;
  const Appointments = [{ ...visit, AppointmentTimeUtc, ...change }];
  store.dispatch(setUpcomingAppointments({ Appointments }));
  await switchTo('next', { path: 'GetUpComing', body: Appointments });
  await open();
  const all = [...inPerson, 'Confirmed', 'Confirm appointment', 'Join now', 'Join soon', call];
  expect(all.filter((name) => screen.queryByLabelText(name) ?? screen.queryByText(name))).toEqual(
    actions,
  );
});

test('who can’t be let into the room of a visit may try again', async () => {
  await open(({ AppointmentId }) => AppointmentId === 'APT-3002');
  await switchTo('next', { path: 'GetVirtualVisitJoinUrl', status: 500 });
  await press('Join now');
  expect(await screen.findByRole('button', { name: 'Join now', busy: false })).toBeVisible();
});

test('what could not be loaded is told, and moving the visit waits for it', async () => {
  const visit = schedule().APPOINTMENTS!.find(isBiscuits)!;
  const { Reasons, ClientComments, ...listed } = visit;
  store.dispatch(setUpcomingAppointments({ Appointments: [listed] }));
  await switchTo('next', { path: 'GetAppointmentByID', status: 500 });
  await open();
  const retry = await screen.findByText('Try again');
  expect(screen.queryByLabelText('Reschedule appointment')).toBeNull();

  await press(retry);
  await screen.findByText(ClientComments!.trim());
  expect(screen.getByText(Reasons!)).toBeTruthy();
  expect(screen.getByLabelText('Reschedule appointment')).toBeTruthy();
});

test('what the hospital has noted meanwhile is shown, though the visit has kept its time', async () => {
  await switchTo('next', {
    path: 'GetAppointmentByID',
    body: { AppointmentId: 'APT-3001', ClientComments: 'Bring a towel.' },
  });
  await open();
  expect(await screen.findByText('Bring a towel.')).toBeVisible();
});

test('a pet that is newer than the client’s list is looked for', async () => {
  store.dispatch(setAllPetList({ data: [{ PatientGuid: 'rex', Name: 'Rex' }] }));
  await open();
  expect(await screen.findByText('Golden Retriever')).toBeTruthy();
});

test('a visit stays open though the next booking forgets it', async () => {
  await open();
  await act(async () => {
    store.dispatch(clearScheduleData());
  });
  expect(screen.getByText('Biscuit')).toBeTruthy();
});

test('a visit that was moved though nobody could tell shows its new time, in the phone’s calendar too', async () => {
  const visit = schedule().APPOINTMENTS!.find(isBiscuits)!;
  await open();
  await act(async () => goTo('ChoseLocations'));
  await handleCalendarEvents({ action: 'add', currentAppoinment: calendarRecord(visit)! });
  const moved = {
    ...visit,
    AppointmentTimeUtc: '/Date(1930000000000)/',
    AppointmentTimeFormatedString: '4:45 PM',
  };
  await switchTo('next', { path: 'GetUpComing', body: [moved] });
  await act(async () => goBack());
  expect(await screen.findByText('4:45 p.m.')).toBeVisible();
  await waitFor(() =>
    expect(events.map(({ title }) => title)).toEqual([expect.stringContaining('4:45 p.m.')]),
  );
});

test.each([
  ['its hospital has cancelled', days, AppointmentTexts.GONE],
  ['has taken place', -hours, AppointmentTexts.PASSED],
])('a visit that %s is announced no longer', async (_, startsIn, told) => {
  const visit = schedule().APPOINTMENTS!.find(isBiscuits)!;
  const AppointmentTimeUtc = `/Date(${Date.now() + startsIn})/` as const;
  const Appointments = [{ ...visit, AppointmentTimeUtc }];
  store.dispatch(setUpcomingAppointments({ Appointments }));
  await switchTo('next', { path: 'GetUpComing', body: Appointments });
  await open();
  await act(async () => goTo('ChoseLocations'));
  await switchTo('next', { path: 'GetUpComing', body: [] });
  await act(async () => goBack());
  expect(await screen.findByText(told)).toBeVisible();
  expect(screen.queryByLabelText('Cancel appointment')).toBeNull();
  expect(screen.getByText('Make an appointment')).toBeVisible();
});

test.each([
  ['cancelled', 'confirmed', ['Confirm appointment'], 'Make an appointment', AppointmentTexts.GONE],
  ['moved', 'confirmed', ['Confirm appointment'], '4:45 p.m.', AppointmentTexts.MOVED],
  ['moved', 'cancelled', ['Cancel appointment', 'Yes'], '4:45 p.m.', AppointmentTexts.MOVED],
])('what another phone has %s meanwhile is not %s', async (how, _, buttons, seen, told) => {
  const visit = schedule().APPOINTMENTS!.find(isBiscuits)!;
  const moved = {
    AppointmentTimeUtc: `/Date(${Date.now() + days})/`,
    AppointmentTimeFormatedString: '4:45 PM',
  };
  const body = how === 'moved' ? [{ ...visit, ...moved }] : [];
  await switchTo('requests/clear');
  await open();
  await waitFor(async () => expect(await requests('GetUpComing')).toHaveLength(1));
  await switchTo('next', { path: 'GetUpComing', body, times: 2 });
  for (const button of buttons) await press(button);
  expect(await screen.findByText(seen)).toBeVisible();
  expect(showToast).toHaveBeenLastCalledWith(told, expect.anything());
  expect(await requests('ConfirmAppointment')).toEqual([]);
  expect(await requests('CancelApp')).toEqual([]);
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
});

test('a cancellation is told once, on its own page', async () => {
  const told = () => screen.queryByText(CommonTexts.APPOINTMENT_CANCELLED);
  await open();
  const letGo = holdBack('CancelApp');
  await press('Cancel appointment');
  await press('Yes');
  // The visit may leave the list before the cancellation is answered.
  await act(load);
  // A push message opens another page.
  await act(async () => goTo('ChoseLocations'));
  await letGo();
  await act(async () => void (await until(() => !schedule().APPOINTMENTS!.some(isBiscuits))));
  expect(told()).toBeNull();

  await act(async () => goBack());
  await screen.findByText(CommonTexts.APPOINTMENT_CANCELLED, {}, { timeout: 3000 });
  await press('Got it!');
  expect(route()).toBe('Home');
  expect(told()).toBeNull();
});

test('only who still wants it is led to other times', async () => {
  await open();
  const letGo = holdBack('GetHospitalInfobyId');
  await press('Reschedule appointment');
  await press('Yes');
  await press('No');
  await letGo();
  expect(schedule().SELECTED_HOSPITAL).toBeTruthy();
  expect(route()).toBe('AppointmentDetails');

  await press('Reschedule appointment');
  await press('Yes');
  await waitFor(() => expect(route()).toBe('ChoseLocations'));
  expect(schedule()).toMatchObject({
    isReschedule: true,
    AppointmentId: 'APT-3001',
    VISIT_HOSPITAL: { HospitalId: 1201 },
    CalendarAppoinmentData: { petName: 'Biscuit' },
    REASONS: { SELECTED_REASON: { notes: 'He is nervous on the scale.' } },
  });
});
