import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { setCurrentLocation } from '@/store/scheduling/slice';
import { useLocationRefresh } from './useLocationRefresh';

jest.mock('@/platform/location', () => ({ isLocationOn: async () => true }));
jest.mock('@/platform/permissions', () => ({ checkPermission: async () => 'denied' }));

const searched = { Latitude: 47.6, Longitude: -122.3 };

test.each([
  ['stays for a user who never allowed to be located', false, searched],
  ['goes when that permission was withdrawn', true, null],
])('a searched place %s', async (_, wasAllowed, place) => {
  store.dispatch(setDeviceLocationStatus(wasAllowed));
  store.dispatch(setCurrentLocation(searched));
  const dispatch = jest.spyOn(store, 'dispatch');
  renderHook(useLocationRefresh, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(dispatch).toHaveBeenCalledWith(setDeviceLocationStatus(false)));
  expect(store.getState().SCHEDULE_REDUCER.CURRENT_LOCATION).toEqual(place);
});
