import { act, screen } from '@testing-library/react-native';
import { getPosition } from '@/platform/location';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { setCurrentLocation } from '@/store/scheduling/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import FindNearByLocation from './FindNearByLocation';

jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: async () => 'granted',
  getPosition: jest.fn(() => Promise.reject(new Error('No position'))),
}));
jest.mock('@/platform/permissions', () => ({ checkPermission: async () => 'granted' }));

const { store } = withServices();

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
