import { useCallback, useEffect, useRef, useState } from 'react';
import { isLoadedAnew } from '@/store/refresh';

/** How far something is that a screen shows. "Loaded" may still mean that there is nothing. */
export type Progress = 'loading' | 'loaded' | 'failed';

type Ask = (
  onSuccess: () => void,
  onFailure: () => void,
  /** Still the latest question? For one that has several steps. */
  isCurrent: () => boolean,
) => void;

/**
 * Tells how far a part of a screen is, and loads it when the screen says so:
 *
 *     const [visits, loadVisits] = useLoad((onSuccess, onFailure) => {
 *       dispatch(initSetAppointments({ clientId, onSuccess, onFailure }));
 *     });
 *     useFresh(loadVisits);
 *
 * With another `subject`, the pet for one, it is loading again: only the answer to the latest
 * question counts.
 */
export function useLoad(ask: Ask, subject?: string | number | null): [Progress, () => void] {
  const [answer, setAnswer] = useState<{ progress: Progress; subject: typeof subject }>();
  const latest = useRef({ ask, subject, run: 0 });
  useEffect(() => {
    Object.assign(latest.current, { ask, subject });
  });

  const load = useCallback(() => {
    const { ask, subject } = latest.current;
    const run = ++latest.current.run;
    const isCurrent = () => run === latest.current.run;
    const tell = (progress: Progress) => () => {
      if (isCurrent()) setAnswer({ progress, subject });
    };
    const isAnew = isLoadedAnew();
    // Also an empty list, which has nothing but its words to stay in place.
    setAnswer((last) => (isAnew && last?.progress === 'loaded' ? last : undefined));
    ask(tell('loaded'), tell('failed'), isCurrent);
  }, []);

  return [answer && answer.subject === subject ? answer.progress : 'loading', load];
}
