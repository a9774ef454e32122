import { call, delay, setContext, type SagaGenerator } from 'typed-redux-saga';
import { untilConnected } from '@/platform/reconnect';
import { PATIENCE } from '@/platform/timeLimit';
import { asking, type Answer } from './callApi';
import type { ChangeRequest } from './openChanges';

/** What became of a try: the reply that got lost, 'not done' so far, or 'unknown' where nobody can tell. */
export type Found<T> = { data: T } | 'not done' | 'unknown';

export type Find<T> = (sent: ChangeRequest) => SagaGenerator<Found<T>>;

/** How a change has ended, and the try that decided it: an earlier one may have asked for something else. */
export type Outcome<T> = Answer<T> & { sent: ChangeRequest };

/** Milliseconds before each look: the line may be gone for a moment, or the services still at work. */
const PAUSES = [0, 1000, 2000];

/** Looks until a try proves to be done. Else gives nothing, or an unsure failure where nobody can tell. */
export const lookFor = <T>(tries: ChangeRequest[], find?: Find<T>) => call(look<T>, tries, find);

function* look<T>(tries: ChangeRequest[], find?: Find<T>): SagaGenerator<Outcome<T> | undefined> {
  if (!find) return undefined;
  // These questions open no error sheet, and a page waits for their answers.
  yield* setContext({ asking: { timeLimit: PATIENCE, ...(yield* asking()), isQuiet: true } });
  let unknown: Outcome<T> | undefined;
  for (const sent of tries) {
    const found = yield* find(sent);
    if (typeof found === 'object') return { ...found, sent };
    if (found === 'unknown') unknown ??= nobodyKnows(sent);
  }
  return unknown;
}

/** Looks for a try whose answer was lost, as soon as the line is back. */
export function* lookForLost<T>(sent: ChangeRequest, find?: Find<T>): SagaGenerator<Outcome<T>> {
  for (const pause of find ? PAUSES : [0]) {
    yield* delay(pause);
    yield* call(untilConnected);
    const found = yield* lookFor([sent], find);
    if (found && !found.failure) return found;
  }
  return nobodyKnows(sent);
}

export const nobodyKnows = (sent: ChangeRequest) => ({ failure: { status: null }, sent });
