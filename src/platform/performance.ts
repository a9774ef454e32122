import { useEffect, useState } from 'react';
import { IS_NON_PROD_RELEASE } from './build';

/** Measures how long something takes, from now to the first `stop`. */
export function startTrace(name: string): { stop(): void } {
  const stop = startClock();
  let isRunning = true;
  return {
    stop() {
      if (isRunning) report(name, stop());
      isRunning = false;
    },
  };
}

/** Measures how soon a screen shows, or what it is there to show. */
export function useTrace(name: string, isShown = true) {
  const [trace] = useState(() => startTrace(name));
  useEffect(() => {
    if (isShown) trace.stop();
  }, [trace, isShown]);
}

/** Measures one request; `status` is null when no reply came. */
export function startHttpMetric(
  base: string,
  method: string,
): { stop(status: number | null): void } {
  const stop = startClock();
  return { stop: (status) => report(`${method} ${base} → ${status ?? 'no reply'}`, stop()) };
}

function startClock() {
  const start = Date.now();
  return () => Date.now() - start;
}

// A vendor's SDK would be told here.
function report(name: string, milliseconds: number) {
  if (IS_NON_PROD_RELEASE) console.debug('[performance]', name, `${milliseconds} ms`);
}
