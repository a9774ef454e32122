import { removePassedOn, removeSavedPdfs } from '@/platform/files';
import { removeNotices } from '@/platform/notifications';

/** Removes what a client leaves on the phone outside the app: documents, and messages in the tray. */
export async function forgetTraces() {
  removePassedOn();
  removeSavedPdfs();
  await removeNotices();
}
