import { checkPermission, requestPermission } from '@/platform/permissions';

/** May the app send notifications? */
export const checkPushNotificationPermission = async () =>
  (await checkPermission('notifications')) === 'granted';

/** The same, but asks a user who hasn't decided yet. */
export const requestNotificationPermission = async () =>
  (await checkPushNotificationPermission()) ||
  (await requestPermission('notifications')) === 'granted';
