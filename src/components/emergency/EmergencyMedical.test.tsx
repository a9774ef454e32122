/*
 * Checks which hospitals EmergencyMedical offers and whether it calls one the nearest. Each case
 * fills the real store with a search result and a preferred hospital, then looks for the expected
 * name on the screen.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { setHospitalInfo } from '@/store/home/slice';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setNearestHospitals } from '@/store/scheduling/slice';
import { EmergencyMedical } from './EmergencyMedical';

/**
 * The length of the name serves as the id: 7, 10 and 4 here, so no two are taken for one hospital.
 */
const hospital = (HospitalName: string, Distance: number, fromDevice: number): HospitalRecord => ({
  HospitalId: HospitalName.length,
  HospitalName,
  Distance,
  DistanceFromDeviceLocation: fromDevice,
});
const own = hospital('Elm Street', 3, 3);

test.each([
  ['those near the phone', hospital('Midtown', 2, 2), own, 'Midtown', true],
  ['the own one, not that of a city looked at', hospital('Reno', 2, 130), own, 'Elm Street', false],
  ['that of the search, as nothing better is known', hospital('Reno', 2, 0), null, 'Reno', false],
])('offers %s', (_, searched, preferred, shown, isNearest) => {
  // Without this the card that asks for the location would stand in place of the list.
  store.dispatch(setDeviceLocationStatus(true));
  store.dispatch(setNearestHospitals({ NEAREST_HOSPITALS: [searched] }));
  // The store outlives a case, so null has to clear the preferred hospital of the one before.
  store.dispatch(setHospitalInfo(preferred));
  const nothing = () => undefined;
  render(
    <Provider store={store}>
      <EmergencyMedical
        locationListViewItemOnClick={nothing}
        onEnableLocation={nothing}
        locationsNearYouOnClick={nothing}
      />
    </Provider>,
  );
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByText('Nearest') !== null).toBe(isNearest);
});
