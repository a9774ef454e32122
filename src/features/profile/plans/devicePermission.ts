import type { DevicePermission } from '@/foundation/tables/devicePermissions';
import { checkPermission, type Permission } from '@/platform/permissions';

const keys: Record<DevicePermission['ptype'], Permission> = {
  location: 'location',
  camera: 'camera',
  microPhone: 'microphone',
  notification: 'notifications',
};

export const getPlatformPermissionKey = (ptype: DevicePermission['ptype']) => keys[ptype];

/** Push messages are on as the app has found them last; for the others the phone is asked. */
export async function checkDevicePermission(permission: Permission, isPushOn: boolean) {
  if (permission === 'notifications') return isPushOn;
  const state = await checkPermission(permission).catch(() => undefined);
  return state === 'granted' || state === 'limited';
}
