import { checkPermission, requestPermission, type PermissionState } from '@/platform/permissions';

const areGranted = (states: PermissionState[]) => states.every((state) => state === 'granted');

/** A visit needs both the camera and the microphone. */
export const mayUseDevices = async () =>
  areGranted([await checkPermission('camera'), await checkPermission('microphone')]);

/** The same, but asks the user for a permission that is missing. */
export const askForDevices = async () =>
  areGranted([await requestPermission('camera'), await requestPermission('microphone')]);
