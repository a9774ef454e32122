import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { store, useAppSelector } from '@/store';
import type { DocumentLine } from '@/store/downloads/slice';
import { download, type DownloadRequest } from './download';

/** What a line says of its document. */
export type DownloadProgress = 'running' | 'done';

type Line = string | number | null | undefined;

interface DownloadsOptions {
  /** How long a line is marked as done, in milliseconds; otherwise until the screen goes. */
  doneFor?: number;
  /** Where on the page the buttons are, when others there download the same. */
  place?: string;
}

/**
 * The downloads of a list, of which each line tells how far its own is:
 *
 *     const { progressOf, start } = useDownloads();
 *     progressOf('OTR', visit.EncouterId); // 'running', 'done' or nothing
 *     start('OTR', visit.EncouterId, { find: async () => ({ address, headers }) });
 *
 * While a document is on its way, another start of it does nothing. The latest line that is done says
 * so until the next start.
 */
export function useDownloads({ doneFor, place }: DownloadsOptions = {}) {
  const running = useAppSelector((state) => state.DOWNLOADS_REDUCER);
  const [done, setDone] = useState<DocumentLine>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const page = useContext(NavigationContext);
  const isAwaited = () => page?.isFocused() !== false;

  const forgetDone = () => {
    clearTimeout(timer.current);
    setDone(undefined);
  };

  const start = async (
    name: string,
    line: Line,
    request: Omit<DownloadRequest, keyof DocumentLine | 'isAwaited'>,
  ) => {
    if (!line || findIn(store.getState().DOWNLOADS_REDUCER, name, line)) return undefined;
    forgetDone();
    const document = { name, line: String(line), place };
    const outcome = await download({ ...document, ...request, isAwaited });
    if (outcome === 'done') {
      forgetDone();
      setDone(document);
      if (doneFor) timer.current = setTimeout(forgetDone, doneFor);
    }
    return outcome;
  };

  const progressOf = (name: string, line: Line): DownloadProgress | undefined => {
    const current = findIn(running, name, line);
    if (current && current.place === place) return 'running';
    return done && findIn([done], name, line) ? 'done' : undefined;
  };

  return { progressOf, start, forgetDone };
}

const findIn = (documents: DocumentLine[], name: string, line: Line) =>
  documents.find((each) => each.name === name && each.line === String(line));
