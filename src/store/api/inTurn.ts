import { call, type SagaGenerator } from 'typed-redux-saga';

/** The result of the latest run of each kind; nothing when that run breaks off. */
const runs = new Map<string, Promise<unknown>>();

/** Runs work of one kind one after the other. Each run gets the result of the one that it has waited for. */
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
    // A run without another one before it begins at once: a sign-out may follow.
    result = yield* run(last && (yield* call(() => last)));
    return result;
  } finally {
    end(result);
    if (runs.get(kind) === own) runs.delete(kind);
  }
}
