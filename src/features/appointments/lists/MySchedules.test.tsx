import { act, fireEvent, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { initClearAppointments } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { setUpcomingAppointments } from '@/store/scheduling/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import MySchedules from './MySchedules';

const { store, signIn, switchTo } = withServices();

beforeAll(() => signIn());

const open = () =>
  openStack('MySchedule', { screens: { MySchedule: MySchedules }, beyond: ['AppointmentDetails'] });

const visit = (AppointmentId: string, AppointmentTime: string) => ({
  AppointmentId,
  AppointmentTime,
  PatientName: AppointmentId,
});

test('the next visit comes first, by the hospital’s clock', async () => {
  const body = [
    visit('Third', '2027-01-10T12:30:00'),
    visit('First', '2027-01-09T10:00:00Z'),
    visit('Second', '2027-01-10T09:00:00'),
  ];
  await switchTo('next', { path: 'GetUpcomingAppointments', body });
  await open();
  await screen.findByText('First');
  expect(screen.getAllByText(/First|Second|Third/).map(({ children }) => children[0])).toEqual([
    'First',
    'Second',
    'Third',
  ]);
  expect(screen.getAllByText(/m\.$/).map(({ children }) => children[0])).toEqual([
    '10 a.m.',
    '9 a.m.',
    '12:30 p.m.',
  ]);
});

test('visits that can’t be loaded anew stay, and may be old; without any, they are not told to be none', async () => {
  const Appointments = [visit('First', '2027-01-09T10:00:00') as UpcomingAppointment];
  store.dispatch(setUpcomingAppointments({ Appointments }));
  await switchTo('next', { path: 'GetUpcomingAppointments', status: 500, times: 2 });
  await open();
  await screen.findByText(/may be out of date/);
  screen.getByText('First');

  act(() => void store.dispatch(setUpcomingAppointments({ Appointments: [] })));
  await open();
  await screen.findByText('We couldn’t load your appointments.');
  const retry = screen.getByTestId(tID('home/retry-appointments-btn'));
  expect(screen.queryByText('Need an appointment?')).toBeNull();

  await switchTo('next', { path: 'GetUpcomingAppointments', body: [] });
  fireEvent.press(retry);
  await screen.findByText('Need an appointment?');
});

test('a push message that finds the list open has it loaded anew', async () => {
  await open();
  await screen.findByText('Mochi');
  await act(async () => {
    store.dispatch(initClearAppointments({}));
    goTo('MySchedule', { key: '7' });
  });
  await screen.findByText('Mochi');
});

test('an expired link is told once', async () => {
  const tell = () => act(async () => goTo('MySchedule', { showAppointmentExpiredMessage: true }));
  await open();
  expect(screen.queryByText('Sorry!')).toBeNull();
  await tell();
  fireEvent.press(screen.getByText('Ok, thanks'));
  expect(screen.queryByText('Sorry!')).toBeNull();
  await tell();
  expect(screen.queryByText('Sorry!')).toBeNull();
  await screen.findByText('Mochi');
});
