import { removeSavedPdfs } from '@/platform/files';
import { removeNotices } from '@/platform/notifications';

/** Removes what a client has downloaded into the app's own folder, and the notices that open it. */
export async function forgetDocuments() {
  removeSavedPdfs();
  await removeNotices(({ CustomAction }) => CustomAction === 'openfile');
}
