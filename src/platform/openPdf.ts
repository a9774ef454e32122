import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { isOwnPdf } from './ownPdf';

const MAY_READ = 1;

/** Shows a saved PDF in the phone's viewer; false when it can't be shown. */
export async function openPdf(path: string): Promise<boolean> {
  if (!isOwnPdf(path)) return false;
  return startActivityAsync('android.intent.action.VIEW', {
    data: new File(path).contentUri,
    type: 'application/pdf',
    flags: MAY_READ,
  }).then(
    () => true,
    () => false,
  );
}
