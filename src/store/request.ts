import { createAction, type PayloadAction, type PayloadActionCreator } from '@reduxjs/toolkit';
import type { SagaGenerator } from 'typed-redux-saga';

type Worker<P> = (payload: P) => SagaGenerator<unknown> | Generator<unknown, unknown, unknown>;

/** What a screen dispatches to have something done, with the worker that does it. */
export type Request<P> = PayloadActionCreator<P> & {
  worker: Worker<P>;
  /** A newer action of this type ends the run still going. */
  latestOnly: boolean;
};

export type AnyRequest = Request<never> & ((...values: never[]) => PayloadAction<unknown>);

/**
 * Makes a request: its action's type, and the worker that answers it. Creators that take several
 * values are made with `createAction` and handed in as the first argument.
 */
export function request<P = void>(
  type: string,
  worker: Worker<P>,
  options?: { latestOnly?: boolean },
): Request<P>;
export function request<P, C extends { type: string; (...values: never[]): PayloadAction<P> }>(
  creator: C,
  worker: Worker<P>,
  options?: { latestOnly?: boolean },
): C & { worker: Worker<P>; latestOnly: boolean };
export function request<P>(
  creator: string | { type: string },
  worker: Worker<P>,
  { latestOnly = false } = {},
) {
  return Object.assign(typeof creator === 'string' ? createAction<P>(creator) : creator, {
    worker,
    latestOnly,
  });
}
