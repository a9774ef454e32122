import { useEffect, useSyncExternalStore } from 'react';
import {
  currentDownloads,
  download,
  forgetDone,
  onDownloads,
  type DownloadRequest,
} from './downloads';

type Line = string | number | null | undefined;

/**
 * The downloads of a list of documents. Each line tells of its own:
 *
 *     const { progressOf, start } = useDownloads('dietPasses');
 *     progressOf(line.InvoiceLineItemID); // 'running', 'done' or nothing
 *     start(line.InvoiceLineItemID, { name: 'DietPass-Biscuit', find: async () => ({ address }) });
 *
 * While a file is on its way, a second start of the same file does nothing.
 */
export function useDownloads(list: string) {
  const downloads = useSyncExternalStore(onDownloads, currentDownloads, currentDownloads);
  useEffect(() => () => forgetDone(list), [list]);

  return {
    progressOf: (line: Line) =>
      downloads.find((each) => each.list === list && each.line === String(line))?.progress,
    start: (line: Line, request: DownloadRequest) => download(list, String(line), request),
    forgetDone: () => forgetDone(list),
  };
}
