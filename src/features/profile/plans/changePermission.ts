import type { DevicePermission } from '@/foundation/tables/devicePermissions';
import { openAppSettings } from '@/platform/systemSettings';

/** Android changes what an app may use in its settings only. */
export const changePermission: (permission: DevicePermission) => Promise<void> = openAppSettings;
