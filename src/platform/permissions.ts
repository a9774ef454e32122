import type { PermissionResponse } from 'expo';
import { loadNotifications } from './notifications';

export type Permission = 'camera' | 'microphone' | 'location' | 'photos' | 'notifications';

/**
 * "limited": some photos only, or a rough position. "denied" may still be asked for, "blocked"
 * changes only in the system's settings.
 */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked';

type Answer = PermissionResponse & {
  accessPrivileges?: string;
  android?: { accuracy?: string; importance?: number };
};
type Ways = { check: () => Promise<Answer>; request: () => Promise<Answer> };

/** Each module loads when its permission is first asked about. */
const WAYS: Record<Permission, () => Promise<Ways>> = {
  async camera() {
    const { Camera } = await import('expo-camera');
    return {
      check: Camera.getCameraPermissionsAsync,
      request: Camera.requestCameraPermissionsAsync,
    };
  },
  async microphone() {
    const { Camera } = await import('expo-camera');
    return {
      check: Camera.getMicrophonePermissionsAsync,
      request: Camera.requestMicrophonePermissionsAsync,
    };
  },
  async location() {
    const location = await import('expo-location');
    return {
      check: location.getForegroundPermissionsAsync,
      request: location.requestForegroundPermissionsAsync,
    };
  },
  async photos() {
    const picker = await import('expo-image-picker');
    return {
      check: picker.getMediaLibraryPermissionsAsync,
      request: picker.requestMediaLibraryPermissionsAsync,
    };
  },
  async notifications() {
    const notifications = await loadNotifications();
    return {
      check: notifications.getPermissionsAsync,
      request: () =>
        notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }),
    };
  },
};

/** Looks a permission up without asking the user. */
export async function checkPermission(permission: Permission): Promise<PermissionState> {
  return toState(await (await WAYS[permission]()).check());
}

/** Asks the user where the system still allows it. */
export async function requestPermission(permission: Permission): Promise<PermissionState> {
  return toState(await (await WAYS[permission]()).request());
}

function toState({ granted, canAskAgain, accessPrivileges, android }: Answer): PermissionState {
  if (!granted) return canAskAgain ? 'denied' : 'blocked';
  return accessPrivileges === 'limited' || android?.accuracy === 'coarse' ? 'limited' : 'granted';
}
