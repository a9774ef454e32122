/*
 * Decides between the system's prompt, the app's settings and an alert, from the shown status and
 * the phone's answers. Each early return ends the matter, so the steps must keep their order.
 */
import {
  DevicePermissionsConstants as texts,
  type DevicePermission,
} from '@/foundation/tables/devicePermissions';
import { ask } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemSettings';
import { getPlatformPermissionKey } from './devicePermission';

/** iOS asks the user once for each permission; after that only its settings change it. */
export async function changePermission({ ptype, status }: DevicePermission) {
  const permission = getPlatformPermissionKey(ptype);
  if (status) return openAppSettings();
  if (permission === 'notifications') {
    // The status of notifications is the app's own record, so the phone may have granted them
    // already; then nothing is left to do.
    const before = await checkPermission(permission);
    if (before === 'granted') return;
    if (before !== 'denied') return openAppSettings();
  }
  const answer = await requestPermission(permission);
  if (answer === 'granted') return;
  // Only a blocked location gets past this line to the alert; a denied one opens the settings.
  if (permission !== 'location' || answer !== 'blocked') return openAppSettings();
  ask({
    title: texts.alertTitle,
    message: texts.alertMessage,
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Settings', onPress: openAppSettings },
    ],
    cancelable: false,
  });
}
