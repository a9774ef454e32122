import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, fork, put, race, select, setContext, take } from 'typed-redux-saga';
import { constants } from '@/foundation/tables/messages';
import { asking } from './api/callApi';
import { setToast } from './app/appSlice';
import { resetPersist } from './app/persistSlice';
import { holdCallbacks } from './callbacks';
import { isUnasked } from './refresh';
import { workers } from './request';
import type { RootState } from './slices';

type Dispatched = Action<string> & { payload?: { isQuiet?: boolean } };

/** Runs the worker of each request that is dispatched. */
export function* rootSaga() {
  const runs = new Map<string, Task>();
  while (true) {
    const action = yield* take<Dispatched>(({ type }: Action) => workers.has(type));
    const isQuiet = isUnasked() || action.payload?.isQuiet === true;
    const { latestOnly } = workers.get(action.type)!;
    const lastRun = runs.get(action.type);
    if (latestOnly && lastRun) yield* cancel(lastRun);
    runs.set(action.type, yield* fork(run, action, isQuiet));
  }
}

/**
 * What begins while somebody is signed in ends with that sign-in: nothing of a late answer is stored,
 * and the screens that waited for it are gone. What begins signed out goes on; signing in does.
 */
function* run(action: Dispatched, isQuiet: boolean) {
  yield* setContext({ asking: { isQuiet } });
  const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
  if (signIn) yield* race([call(work, action), take(resetPersist)]);
  else yield* work(action);
}

/**
 * Runs a worker, then the callbacks that it has called. What it throws before it called any is a failed
 * request. What a callback throws is not: nobody shall book again what is booked.
 */
function* work({ type, payload }: Dispatched) {
  const { callbacks, hasCalled, fail, release } = holdCallbacks(payload);
  try {
    yield* call(workers.get(type)!.worker, (payload && { ...payload, ...callbacks }) as never);
  } catch (error) {
    console.error(`${type} failed:`, error);
    if (!hasCalled()) {
      const { isQuiet } = yield* asking();
      if (!isQuiet) yield* put(setToast({ show: true, message: constants.TOAST_MESSAGE }));
      fail();
    }
  }
  for (const callBack of release()) {
    try {
      yield* call(callBack);
    } catch (error) {
      console.error(`A callback of ${type} failed:`, error);
    }
  }
}
