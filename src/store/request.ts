import { createAction, type PayloadAction, type PayloadActionCreator } from '@reduxjs/toolkit';
import type { SagaGenerator } from 'typed-redux-saga';

type Worker<P> = (payload: P) => SagaGenerator<unknown> | Generator<unknown, unknown, unknown>;

interface Options {
  /** A newer action of this type ends the run still going. */
  latestOnly?: boolean;
}

/**
 * The worker that answers each type of action. A request enters when its file is loaded, and only files
 * that import it can dispatch it: so an area's requests load with the screens that need them.
 */
export const workers = new Map<string, Options & { worker: Worker<never> }>();

/**
 * Makes a request: its action's type, and the worker that answers it. Creators that take several
 * values are made with `createAction` and handed in as the first argument.
 */
export function request<P = void>(
  type: string,
  worker: Worker<P>,
  options?: Options,
): PayloadActionCreator<P>;
export function request<P, C extends { type: string; (...values: never[]): PayloadAction<P> }>(
  creator: C,
  worker: Worker<P>,
  options?: Options,
): C;
export function request<P>(
  creator: string | { type: string },
  worker: Worker<P>,
  options?: Options,
) {
  const action = typeof creator === 'string' ? createAction<P>(creator) : creator;
  workers.set(action.type, { worker, ...options });
  return action;
}
