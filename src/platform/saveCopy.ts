import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { toFileName } from './fileName';

/** Asks the user where to keep a copy of a PDF, and writes it there; false when he doesn't want one. */
export async function saveCopy(path: string, name: string): Promise<boolean> {
  const { data: place } = await startActivityAsync('android.intent.action.CREATE_DOCUMENT', {
    type: 'application/pdf',
    category: 'android.intent.category.OPENABLE',
    extra: { 'android.intent.extra.TITLE': toFileName(name) },
  });
  if (!place) return false;
  new File(place).write(await new File(path).bytes());
  return true;
}
