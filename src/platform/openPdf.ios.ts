import { isOwnPdf } from './ownPdf';
import { sharePdf } from './share';

/** The share sheet shows the page and offers to read on in another app. */
export async function openPdf(path: string): Promise<boolean> {
  if (!isOwnPdf(path)) return false;
  return sharePdf(path, '').then(
    () => true,
    () => false,
  );
}
