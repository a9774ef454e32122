import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { getPosition } from '@/platform/location';
import type { Position } from '@/store/hospitals/types';

/** Indoors a phone may look for itself much longer, and in vain. */
const PATIENCE = 2000;

/**
 * Where the device is; nothing when the user keeps that to himself or the device doesn't know. `onSlow` begins
 * what the user can do without a position: nobody waits for a phone that takes long.
 */
export async function findDevice(onSlow: () => void): Promise<Position | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    if (!(await hasLocationPermission())) return undefined;
    timer = setTimeout(onSlow, PATIENCE);
    const { latitude, longitude } = await getPosition();
    return { Latitude: latitude, Longitude: longitude };
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
