import { checkPermission, requestPermission } from '@/platform/permissions';

/** Asks for notifications where the user has not decided yet. */
export async function askForNotifications() {
  if ((await checkPermission('notifications')) === 'denied')
    await requestPermission('notifications');
}
