import { showToast } from '@/components/overlays/showToast';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { announce } from '@/platform/accessibility';
import { removeDocument } from '@/platform/files';
import { HttpError } from '@/platform/http';
import { store } from '@/store';
import { endRefusedSignIn } from '@/store/api/endRefusedSignIn';
import { beginDownload, endDownload, type DocumentLine } from '@/store/downloads/slice';
import type { UserInfo } from '@/store/signin/types';
import { offerCopy } from './offerCopy';
import { offerToOpen } from './offerToOpen';

export interface DownloadRequest extends DocumentLine {
  /** Finds out where the document lies; without an address, there is none and nothing more happens. */
  find: () => Promise<DocumentAddress | undefined>;
  /** Is the page that wants it still in front? */
  isAwaited: () => boolean;
}

export interface DocumentAddress {
  address: string;
  headers?: Record<string, string>;
}

/** Downloads a document and opens it. Says what became of it; nothing when there was no document. */
export async function download(request: DownloadRequest) {
  const { name, line, place, find, isAwaited } = request;
  const signIn = currentSignIn();
  store.dispatch(beginDownload({ name, line, place }));
  try {
    const path = await bring(find, ({ address, headers }) => downloadPDF(address, name, headers));
    if (!path) return undefined;
    announce('Download completed');
    const open = () => offerCopy(path, name, openDownloadedPdf(path, name));
    if (isAwaited()) open();
    else offerToOpen(name, open);
    return 'done';
  } catch {
    tellFailure();
    return 'failed';
  } finally {
    if (signIn === currentSignIn()) store.dispatch(endDownload({ name, line }));
  }
}

/**
 * Finds a document, loads it and gives its path. Nothing comes of it once the sign-in has ended:
 * somebody else may hold the phone by then.
 */
export async function bring(
  find: DownloadRequest['find'],
  load: (document: DocumentAddress) => Promise<string>,
): Promise<string | undefined> {
  const signIn = currentSignIn();
  try {
    const document = await find();
    if (!document || signIn !== currentSignIn()) return undefined;
    const path = await load(document).catch((error) => {
      if (isExpired(error) && carries(document, signIn)) endRefusedSignIn(signIn);
      throw error;
    });
    if (signIn === currentSignIn()) return path;
    removeDocument(path);
  } catch (error) {
    if (signIn === currentSignIn()) throw error;
  }
  return undefined;
}

const isExpired = (error: unknown) => error instanceof HttpError && error.failure.status === 401;

/** Whether the sign-in goes out with the request. A visit's papers lie elsewhere and need none. */
const carries = ({ address, headers }: DocumentAddress, signIn: UserInfo | null) =>
  !!headers || (!!signIn?.access_token && address.includes(signIn.access_token));

export function tellFailure() {
  const text1 = recordConstants.REPORT_DOWNLOAD_FAILED;
  showToast(text1, { position: 'top', showsFor: 1000 });
}

const currentSignIn = () => store.getState().PERSIST_REDUCER.USER_INFO;
