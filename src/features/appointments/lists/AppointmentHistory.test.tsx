import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { setAppointmentHistory } from '@/store/scheduling/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import AppointmentHistory from './AppointmentHistory';

const { store, signIn, switchTo, requests } = withServices();

beforeAll(() => signIn());

const open = () => openStack('AppointmentHistory', { screens: { AppointmentHistory }, beyond: [] });

test('the newest year is open; what is held stays while it is asked for anew, and when that fails', async () => {
  const years = [2022, 2024, 2023].map((Year) => ({ Year, Appointments: [] }));
  store.dispatch(setAppointmentHistory(years));
  await switchTo('next', { path: 'GetAppointmentHistory', status: 500 });
  await open();
  await waitFor(async () => expect(await requests('GetAppointmentHistory')).toHaveLength(1));
  await act(async () => {});
  expect(screen.getAllByLabelText(/^(Expanded|Collapsed)/).map(label)).toEqual([
    'Expanded 2024',
    'Collapsed 2023',
    'Collapsed 2022',
  ]);
});

test('a history that can’t be loaded is not told to be empty', async () => {
  store.dispatch(setAppointmentHistory([]));
  await switchTo('next', { path: 'GetAppointmentHistory', status: 500 });
  await open();
  const retry = await screen.findByTestId(tID('home/retry-history-btn'));
  expect(screen.queryByText('Need an appointment?')).toBeNull();

  await switchTo('next', { path: 'GetAppointmentHistory', body: [] });
  fireEvent.press(retry);
  await screen.findByText('Need an appointment?');
});

const label = ({ props }: { props: { accessibilityLabel?: string } }) => props.accessibilityLabel;
