import { useEffect, useRef, useState } from 'react';
import { store, useAppSelector } from '@/store';
import type { DocumentLine } from '@/store/downloads/slice';
import { download, type DownloadRequest } from './download';

/** What a line says of its document. */
export type DownloadProgress = 'running' | 'done';

type Line = string | number | null | undefined;

/**
 * The downloads of a list, of which each line tells how far its own is:
 *
 *     const { progressOf, start } = useDownloads();
 *     progressOf('OTR', visit.EncouterId); // 'running', 'done' or nothing
 *     start('OTR', visit.EncouterId, { find: async () => ({ address, headers }) });
 *
 * While a file is on its way, another start of the same file does nothing. The latest line that is
 * done says so until the next start, for as many milliseconds as `doneFor` or until the screen goes.
 */
export function useDownloads({ doneFor }: { doneFor?: number } = {}) {
  const running = useAppSelector((state) => state.DOWNLOADS_REDUCER);
  const [done, setDone] = useState<DocumentLine>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const forgetDone = () => {
    clearTimeout(timer.current);
    setDone(undefined);
  };

  const start = async (
    name: string,
    line: Line,
    request: Omit<DownloadRequest, keyof DocumentLine>,
  ) => {
    if (!line || store.getState().DOWNLOADS_REDUCER[name]) return undefined;
    forgetDone();
    const document = { name, line: String(line) };
    const outcome = await download({ ...document, ...request });
    if (outcome === 'done') {
      forgetDone();
      setDone(document);
      if (doneFor) timer.current = setTimeout(forgetDone, doneFor);
    }
    return outcome;
  };

  const progressOf = (name: string, line: Line): DownloadProgress | undefined => {
    if (!line) return undefined;
    if (running[name] === String(line)) return 'running';
    return done?.name === name && done.line === String(line) ? 'done' : undefined;
  };

  return { progressOf, start, forgetDone };
}
