import { goTo } from '@/navigation';
import { isOwnPdf } from '@/platform/ownPdf';

/** An iPhone has no viewer to hand a document to: the app shows it itself. */
export async function openPdf(path: string): Promise<boolean> {
  if (!isOwnPdf(path)) return false;
  goTo('PdfViewer', { path });
  return true;
}
