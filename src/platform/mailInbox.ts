import { startActivityAsync } from 'expo-intent-launcher';

const NEW_TASK = 0x10000000;

/** Shows the inbox of the mail app; false when there is none. */
export async function openMailInbox(): Promise<boolean> {
  return startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: NEW_TASK,
  }).then(
    () => true,
    () => false,
  );
}
