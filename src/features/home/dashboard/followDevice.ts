import { getPosition } from '@/platform/location';
import { store } from '@/store';
import { setCurrentLocation } from '@/store/scheduling/slice';

/**
 * Notes where the user is, as long as he stays on the page: after that, the place that he searches
 * for counts. Gives the way to stop.
 */
export function followDevice() {
  let isHere = true;
  if (store.getState().PERSIST_REDUCER.IS_LOCATION_ENABLED) {
    getPosition().then(
      ({ latitude: Latitude, longitude: Longitude }) =>
        isHere && store.dispatch(setCurrentLocation({ Latitude, Longitude })),
      () => undefined,
    );
  }
  return () => {
    isHere = false;
  };
}
