import Toast from 'react-native-toast-message';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';

export interface DocumentAddress {
  address: string;
  headers?: Record<string, string>;
}

export interface DownloadRequest {
  /** Of the file, without ".pdf". No two downloads may write one file. */
  name: string;
  /** Finds out where the document lies; without an answer, there is none and nothing happens. */
  find: () => Promise<DocumentAddress | undefined>;
  /** A failure shows no message. */
  isSilent?: boolean;
  /** How long the line says "done", in milliseconds; without it, as long as its screen is there. */
  doneFor?: number;
}

export type DownloadProgress = 'running' | 'done';

interface Download {
  /** The list that the line belongs to. */
  list: string;
  line: string;
  name: string;
  progress: DownloadProgress;
}

/** Outlasts the screens, which may be made anew while a document is on its way. */
let downloads: readonly Download[] = [];
const listeners = new Set<() => void>();

export const currentDownloads = () => downloads;

export function onDownloads(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function change(next: readonly Download[]) {
  downloads = next;
  listeners.forEach((listener) => listener());
}

const remove = (download: Download) => change(downloads.filter((each) => each !== download));

/** Takes back what the lines of a list say of finished downloads. */
export const forgetDone = (list: string) =>
  change(downloads.filter((each) => each.list !== list || each.progress === 'running'));

/**
 * Downloads a document and opens it. Gives what became of it; nothing when there was no document, or
 * when the same file is already on its way.
 */
export async function download(
  list: string,
  line: string,
  { name, find, isSilent, doneFor }: DownloadRequest,
): Promise<'done' | 'failed' | undefined> {
  if (downloads.some((each) => each.name === name && each.progress === 'running')) return;
  forgetDone(list);
  const running: Download = { list, line, name, progress: 'running' };
  change([...downloads, running]);
  try {
    const document = await find();
    if (!document) return remove(running) as undefined;
    const path = await downloadPDF(document.address, name, document.headers);
    const done: Download = { ...running, progress: 'done' };
    change(downloads.map((each) => (each === running ? done : each)));
    if (doneFor) setTimeout(() => remove(done), doneFor);
    openDownloadedPdf(path, name);
    return 'done';
  } catch {
    remove(running);
    if (!isSilent) {
      const text1 = recordConstants.REPORT_DOWNLOAD_FAILED;
      Toast.show({ type: 'lrvToast', text1, position: 'top', visibilityTime: 1000 });
    }
    return 'failed';
  }
}
