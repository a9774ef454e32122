import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, fork, take } from 'typed-redux-saga';
import { workers } from './request';

type Dispatched = Action<string> & { payload: never };

/** Runs the worker of each request that is dispatched. */
export function* rootSaga() {
  const runs = new Map<string, Task>();
  while (true) {
    const action = yield* take<Dispatched>(({ type }: Action) => workers.has(type));
    const { latestOnly } = workers.get(action.type)!;
    const lastRun = runs.get(action.type);
    if (latestOnly && lastRun) yield* cancel(lastRun);
    runs.set(action.type, yield* fork(run, action));
  }
}

function* run({ type, payload }: Dispatched) {
  // What one run throws must not end the others.
  try {
    yield* call(workers.get(type)!.worker, payload);
  } catch (error) {
    console.error(`${type} failed:`, error);
  }
}
