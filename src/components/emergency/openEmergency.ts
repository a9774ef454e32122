/*
 * Calls `show` first and only then looks for hospitals around the device. Permission and position
 * are awaited one after the other. A refusal, or a failure of either step, ends the run without an
 * error and leaves the help as it is.
 */
import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { getPosition } from '@/platform/location';
import { store } from '@/store';
import { setDeviceLocationStatus } from '@/store/app/persistSlice';
import { initFetchHospitals } from '@/store/hospitals/requests';
import { setCurrentLocation } from '@/store/scheduling/slice';

/** Shows help at once; the hospitals nearest to the user follow when the phone knows where he is. */
export async function openEmergency(show: () => void) {
  // Stands before the first `await`, so neither a permission check nor a slow position can delay
  // it.
  show();
  const isAllowed = await hasLocationPermission().catch(() => false);
  // A refusal is stored as well, and a check that throws counts as one.
  store.dispatch(setDeviceLocationStatus(isAllowed));
  if (!isAllowed) return;
  const position = await getPosition().catch(() => undefined);
  if (!position) return;
  const { latitude: Latitude, longitude: Longitude } = position;
  store.dispatch(setCurrentLocation({ Latitude, Longitude }));
  // Comes after the location, so the store already holds it when the request starts.
  store.dispatch(
    initFetchHospitals({ screenName: 'FindNearByLocation', filter: false, isQuiet: true }),
  );
}
