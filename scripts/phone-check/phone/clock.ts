/**
 * Keeps a simulated time that moves only inside `pass`. Timeouts, intervals, frames and React's
 * scheduled work all become timers in one map through `add`; `pass` takes them out by due time,
 * sets `now` and calls them. `waitFor` counts the answers still to come from outside, and `pass`
 * moves on only when there are none. `globals` hands all this to the bundle under the names it
 * expects.
 */
interface Timer {
  at: number;
  every?: number;
  call: () => void;
}

type Work = (isLate: boolean) => Work | unknown;

const FRAME = 16;

/** A phone's time: it stands still while the phone works, then jumps to what is due next. */
export function makeClock(start: number, onError: (error: unknown) => void) {
  const timers = new Map<number, Timer>();
  let now = 0;
  let lastId = 0;
  let answersToCome = 0;

  function add(call: () => void, delay = 0, every?: number) {
    // At least 1 ahead: a callback that keeps adding itself with delay 0 would otherwise hold
    // `pass` at the same moment forever.
    timers.set(++lastId, { at: now + Math.max(1, delay), every, call });
    return lastId;
  }

  const remove = (id: number) => void timers.delete(id);

  function takeNext(end: number) {
    // The sort is stable, so timers due at the same time run in the order of the map.
    const [next] = [...timers].sort(([, one], [, other]) => one.at - other.at);
    if (!next || next[1].at > end) return;
    const [id, timer] = next;
    timers.delete(id);
    // Put back before the call and under the same id, so that the callback itself can clear its
    // interval.
    if (timer.every) timers.set(id, { ...timer, at: timer.at + timer.every });
    return timer;
  }

  async function pass(milliseconds: number) {
    const end = now + milliseconds;
    for (;;) {
      // Lets Node settle promises and network events, at least once before each timer, since these
      // may add timers that are due earlier.
      do await new Promise(setImmediate);
      while (answersToCome > 0);
      const timer = takeNext(end);
      if (!timer) break;
      now = Math.max(now, timer.at);
      try {
        timer.call();
      } catch (error) {
        onError(error);
      }
    }
    now = end;
  }

  /** Holds the time until an answer from outside is there. */
  async function waitFor<T>(answer: Promise<T>) {
    // Lowered on failure too, or `pass` would never end.
    answersToCome++;
    return answer.finally(() => answersToCome--);
  }

  class PhoneDate extends Date {
    constructor(...parts: unknown[]) {
      super(...((parts.length ? parts : [PhoneDate.now()]) as [number]));
    }
    static now = () => start + now;
  }

  /** Runs a task of React's, which may give back another function with the rest of its work. */
  function scheduleWork(_priority: number, work: Work) {
    // The rest of the work runs within the same timer, so no time passes between its parts.
    const id = add(() => {
      for (let rest = work(false); typeof rest === 'function';) rest = rest(false);
    });
    return { id };
  }

  const globals = {
    nativeRuntimeScheduler: {
      unstable_scheduleCallback: scheduleWork,
      unstable_cancelCallback: ({ id }: { id: number }) => remove(id),
      unstable_shouldYield: () => false,
      unstable_requestPaint: () => undefined,
      unstable_now: () => now,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
    },
    Date: PhoneDate,
    nativePerformanceNow: () => now,
    setTimeout: (call: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) =>
      add(() => call(...values), delay),
    // `takeNext` takes an `every` of 0 for a timer that runs once, hence at least 1.
    setInterval: (call: () => void, delay = 0) => add(call, delay, Math.max(1, delay)),
    requestAnimationFrame: (call: (time: number) => void) => add(() => call(now), FRAME),
    clearTimeout: remove,
    clearInterval: remove,
    cancelAnimationFrame: remove,
  };

  return { pass, waitFor, add, remove, time: PhoneDate.now, globals };
}

export type Clock = ReturnType<typeof makeClock>;
