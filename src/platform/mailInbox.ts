import { startActivityAsync } from 'expo-intent-launcher';

/**
 * Shows the inbox of the mail app; false when there is none. It opens above this app: to a task of its own
 * Android answers before anybody listens, and then no document ever opens.
 */
export async function openMailInbox(): Promise<boolean> {
  return startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
  }).then(
    () => true,
    () => false,
  );
}
