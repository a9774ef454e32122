import { call, select } from 'typed-redux-saga';
import { getPosition } from '@/platform/location';
import { withTimeLimit } from '@/platform/timeLimit';
import type { RootState } from '../slices';

/** What the services are told of a device that can't be located. */
const NOWHERE = { latitude: 0, longitude: 0 };

/** The device's position for the services, which add distances to the hospitals in their answers. */
export function* devicePosition() {
  const isAllowed = yield* select((state: RootState) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const { latitude, longitude } = isAllowed ? yield* call(findDevice) : NOWHERE;
  return { deviceLatitude: latitude, devicelongitude: longitude };
}

/** Hospitals don't wait for a phone that takes long to find itself. */
const findDevice = () => withTimeLimit(getPosition(), 2_000, 'Slow').catch(() => NOWHERE);
