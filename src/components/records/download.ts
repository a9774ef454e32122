import { showToast } from '@/components/overlays/showToast';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { removeDocument } from '@/platform/files';
import { store } from '@/store';
import { beginDownload, endDownload, type DocumentLine } from '@/store/downloads/slice';
import { offerCopy } from './offerCopy';

export interface DownloadRequest extends DocumentLine {
  /** Finds out where the document lies; without an address, there is none and nothing more happens. */
  find: () => Promise<DocumentAddress | undefined>;
  /** A failure shows no message. */
  isSilent?: boolean;
}

export interface DocumentAddress {
  address: string;
  headers?: Record<string, string>;
}

/** Downloads a document and opens it. Says what became of it; nothing when there was no document. */
export async function download({ name, line, find, isSilent }: DownloadRequest) {
  const client = clientInFront();
  store.dispatch(beginDownload({ name, line }));
  try {
    const document = await find();
    if (!document) return undefined;
    const path = await downloadPDF(document.address, name, document.headers);
    // Somebody else may hold the phone by now.
    if (client !== clientInFront()) {
      removeDocument(path);
      return undefined;
    }
    offerCopy(path, name, openDownloadedPdf(path, name));
    return 'done';
  } catch {
    if (!isSilent) tellFailure();
    return 'failed';
  } finally {
    if (client === clientInFront()) store.dispatch(endDownload({ name, line }));
  }
}

export function tellFailure() {
  const text1 = recordConstants.REPORT_DOWNLOAD_FAILED;
  showToast(text1, { position: 'top', showsFor: 1000 });
}

const clientInFront = () => store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid;
