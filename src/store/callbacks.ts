import type { Failure } from './api';

type Callback = (...values: unknown[]) => void;

/** The names of callbacks that tell of a failure, such as `onFailed` or `onApiError`. */
const TELLS_FAILURE = /(Fail|Failed|Failure|Error)$/;

const UNREADABLE: Failure = { status: null, message: 'Unreadable answer' };

/**
 * Stands between a worker and the callbacks of its payload. They run when the worker is done: a callback may
 * well begin the same request again, and a run can't be ended from within.
 */
export function holdCallbacks(payload: object = {}) {
  const held: (() => void)[] = [];
  let isDone = false;
  const callbacks: Record<string, Callback> = {};
  for (const [name, callback] of Object.entries(payload)) {
    if (typeof callback !== 'function') continue;
    callbacks[name] = (...values) => {
      // A worker may also hand its callbacks on to another request.
      if (isDone) callback(...values);
      else held.push(() => void callback(...values));
    };
  }
  return {
    callbacks,
    hasCalled: () => held.length > 0,
    fail() {
      const names = Object.keys(callbacks);
      const onFailure = names.find((name) => TELLS_FAILURE.test(name));
      if (onFailure) callbacks[onFailure](UNREADABLE);
      else if (names.length > 0) console.error(`Nobody hears of the failure, only of ${names}`);
    },
    release() {
      isDone = true;
      return held;
    },
  };
}
