import { call, type SagaGenerator } from 'typed-redux-saga';

/** How the latest run of each kind ends: nothing when it breaks off. */
const runs = new Map<string, Promise<unknown>>();

/** Runs what is of one kind one after the other, and tells each run how the one that it waited for has ended. */
export function* inTurn<Result>(
  kind: string,
  run: (last?: Result) => SagaGenerator<Result>,
): SagaGenerator<Result> {
  const last = runs.get(kind) as Promise<Result | undefined> | undefined;
  let end: (result?: Result) => void = () => undefined;
  const own = new Promise<Result | undefined>((resolve) => {
    end = resolve;
  });
  runs.set(kind, own);
  let result: Result | undefined;
  try {
    // What waits for nothing goes out at once: a sign-out may follow.
    result = yield* run(last && (yield* call(() => last)));
    return result;
  } finally {
    end(result);
    if (runs.get(kind) === own) runs.delete(kind);
  }
}
