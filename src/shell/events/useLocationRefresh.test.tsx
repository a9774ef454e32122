/*
 * Mounts the hook on the real store, with the device's location and permission mocked, and watches
 * what it dispatches. One test covers what becomes of a searched place, the other the request for
 * the client's hospitals.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { checkPermission } from '@/platform/permissions';
import { store } from '@/store';
import { setDeviceLocationStatus, setIsAuthorized } from '@/store/app/persistSlice';
import { initGetHospitalInfo } from '@/store/home/requests';
import { setCurrentLocation } from '@/store/scheduling/slice';
import { useLocationRefresh } from './useLocationRefresh';

jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  // The hook doesn't ask for a position itself; whoever does gets this failure.
  getPosition: async () => {
    throw new Error('No position found');
  },
}));
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn(async () => 'denied') }));

const searched = { Latitude: 47.6, Longitude: -122.3 };

function refresh() {
  // The spy still passes actions on to the store, and has to be there before the hook's effect
  // runs on mounting.
  const dispatch = jest.spyOn(store, 'dispatch');
  renderHook(useLocationRefresh, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return dispatch;
}

// Permission is denied in both rows, so the earlier status decides: with false the place stays,
// with true it becomes null.
test.each([
  ['stays for a user who never allowed to be located', false, searched],
  ['goes when that permission was withdrawn', true, null],
])('a searched place %s', async (_, wasAllowed, place) => {
  store.dispatch(setDeviceLocationStatus(wasAllowed));
  store.dispatch(setCurrentLocation(searched));
  const dispatch = refresh();
  await waitFor(() => expect(dispatch).toHaveBeenCalledWith(setDeviceLocationStatus(false)));
  expect(store.getState().SCHEDULE_REDUCER.CURRENT_LOCATION).toEqual(place);
});

test('the own hospitals load also when the device does not know where it is', async () => {
  // Holds for one check; later ones are denied again.
  jest.mocked(checkPermission).mockResolvedValueOnce('granted');
  store.dispatch(setIsAuthorized(true));
  const dispatch = refresh();
  // A missing `userName` is passed as undefined, which this comparison treats like `{}`.
  await waitFor(() => expect(dispatch).toHaveBeenCalledWith(initGetHospitalInfo({})));
});
