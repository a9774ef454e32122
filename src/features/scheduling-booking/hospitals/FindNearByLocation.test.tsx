import { act, screen } from '@testing-library/react-native';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import FindNearByLocation from './FindNearByLocation';

jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: async () => 'granted',
  getPosition: () => Promise.reject(new Error('No position')),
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
