import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { getPosition } from '@/platform/location';
import type { Position } from '@/store/hospitals/types';

/** Where the device is; nothing when the user keeps it to himself or the device doesn't know. */
export async function findDevice(onAllowed?: () => void): Promise<Position | undefined> {
  try {
    if (!(await hasLocationPermission())) return undefined;
    onAllowed?.();
    const { latitude, longitude } = await getPosition();
    return { Latitude: latitude, Longitude: longitude };
  } catch {
    return undefined;
  }
}
