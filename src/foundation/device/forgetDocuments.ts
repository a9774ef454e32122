import { removePassedOn, removeSavedPdfs } from '@/platform/files';
import { removeNotices } from '@/platform/notifications';

/** Removes what a client has downloaded or passed on, and the notices that open it. */
export async function forgetDocuments() {
  removePassedOn();
  removeSavedPdfs();
  await removeNotices(({ CustomAction }) => CustomAction === 'openfile');
}
