import { checkPermission, requestPermission } from '@/platform/permissions';

/** May the app send notifications? */
export const checkPushNotificationPermission = async () =>
  (await checkPermission('notifications')) === 'granted';

/** The same, asking the user while that is open. */
export const requestNotificationPermission = async () =>
  (await checkPushNotificationPermission()) ||
  (await requestPermission('notifications')) === 'granted';
