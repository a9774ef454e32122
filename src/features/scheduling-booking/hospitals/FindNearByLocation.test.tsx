import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getPosition } from '@/platform/location';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { setCurrentLocation, setNearestHospitals } from '@/store/scheduling/slice';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import FindNearByLocation from './FindNearByLocation';

jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: async () => 'granted',
  getPosition: jest.fn(() => Promise.reject(new Error('No position'))),
}));
jest.mock('@/platform/permissions', () => ({ checkPermission: async () => 'granted' }));

const { store, switchTo, holdBack } = withServices();

test('a phone that can’t find itself is no failed search, also when the user comes back to the app', async () => {
  await openStack('FindNearByLocation', { screens: { FindNearByLocation }, beyond: [] });
  await screen.findByText('Enable location services');
  // The app notes on each return whether it may know the position.
  act(() => void store.dispatch(setDeviceLocationStatus(true)));
  expect(screen.getByText('Enable location services')).toBeVisible();
});

test('nor is a phone that takes long to find itself again', async () => {
  store.dispatch(setCurrentLocation({ Latitude: 38.58, Longitude: -121.49 }));
  jest.mocked(getPosition).mockReturnValueOnce(new Promise(() => undefined));
  await openStack('FindNearByLocation', { screens: { FindNearByLocation }, beyond: [] });
  await screen.findByText('Enable location services', {}, { timeout: 4000 });
});

test('who has chosen a place hears no more of the search for one', async () => {
  await openStack('FindNearByLocation', { screens: { FindNearByLocation }, beyond: [] });
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
  type('Reno');
  const place = await screen.findByLabelText('Select Reno, NV, USA');
  await switchTo('delay', { path: 'input=Renov', milliseconds: 300 });
  const fetching = jest.spyOn(globalThis, 'fetch');
  const search = () => fetching.mock.calls.find(([address]) => `${address}`.includes('Renov'));
  type('Renov');
  await waitFor(() => expect(search()).toBeTruthy());
  await press(place);
  expect(search()?.[1]?.signal?.aborted).toBe(true);
});

test('a place that can’t be found on the map is told at once, also during a slow search', async () => {
  store.dispatch(setNearestHospitals({ NEAREST_HOSPITALS: [] }));
  jest.mocked(getPosition).mockResolvedValue({ latitude: 38.58, longitude: -121.49 });
  const letGo = holdBack('GetAllHospitalsForMobile');
  await switchTo('next', { path: 'place/details', status: 500 });
  await openStack('FindNearByLocation', { screens: { FindNearByLocation }, beyond: [] });
  await waitFor(() => expect(store.getState().SCHEDULE_REDUCER.isLoading).toBe(true));
  fireEvent.changeText(screen.getByLabelText('Search'), 'Reno');
  await press(await screen.findByLabelText('Select Reno, NV, USA'));
  await screen.findByText('Try again');
  expect(store.getState().SCHEDULE_REDUCER.isLoading).toBe(true);
  await letGo();
});
