import { call, delay, put, race, select, setContext, type SagaGenerator } from 'typed-redux-saga';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { untilConnected } from '@/platform/reconnect';
import { setToast } from '../app/appSlice';
import type { RootState } from '../slices';
import { callApi, type Answer } from './callApi';
import { inTurn } from './inTurn';
import { forgetChanges, forgetLastTry, rememberChange, type ChangeRequest } from './openChanges';

/** What became of a change whose answer got lost: the reply that it would have had, or one of these. */
export type Found<T> = { data: T } | 'not done' | 'unknown';

/** How a change has ended, and the try that tells it: an earlier one may have asked for something else. */
type Outcome<T> = Answer<T> & { sent: ChangeRequest };

interface Settling<T> {
  /** What it changes, the visit or the pet: another one's lost answer says nothing about it. */
  of?: string;
  /** It is done once only, like a booking or its end: a try that is under way from another page is this one, too. */
  isOnce?: boolean;
  /** Looks whether a try was done. Left out where nothing can be asked. */
  find?: (sent: ChangeRequest) => SagaGenerator<Found<T>>;
  /** Some services refuse in a reply that looks like any other. */
  isDone?: (data: T) => boolean;
  /** Whoever asks has words of its own for such a refusal, and takes it as the last one. */
  isRefusalFinal?: boolean;
  /** What the user reads when nobody can tell. */
  unsure?: string;
}

/** A lift, a car park: the line is often back soon. The pauses before each look, in milliseconds. */
const PATIENCE = [0, 1000, 2000, 4000];

/** How long it waits for a line that is gone. */
const LINE_IS_BACK_WITHIN = 60_000;

/** So many looks must miss what is done once only: where the line was cut, the services may still be at it. */
const LOOKS_FOR_ONE = 3;

/**
 * Asks a service to change something, and comes back when it is known how that ended:
 *
 *     const { data, failure } = yield* change(
 *       { url: API_URLS.MAKE_AN_APPOINTMENT, data: body },
 *       { of: petId, find: () => findBooked(body) },
 *     );
 *
 * Without an answer it looks whether the change was done; done is a success. A failure without a
 * status says that nothing was done, one whose status is null that nobody can tell. That stays
 * remembered, whatever page comes next, and is looked for before the next change of the same kind.
 */
export function* change<T>(
  request: ChangeRequest,
  settling: Settling<T> = {},
): SagaGenerator<Outcome<T>> {
  const kind = `${request.url.URI} ${settling.of ?? ''}`;
  // A slow line holds no page for ever, and the next page may send the same.
  return yield* inTurn<Outcome<T>>(kind, (last) => attempt(kind, request, settling, last));
}

function* attempt<T>(
  kind: string,
  { isQuiet, ...request }: ChangeRequest,
  { isOnce, find, isDone = () => true, isRefusalFinal, unsure = UNSURE.CHANGE }: Settling<T>,
  last?: Outcome<T>,
): SagaGenerator<Outcome<T>> {
  const isLastDone = last && !last.failure;
  if (isOnce && isLastDone) return last;
  const changes = yield* select((state: RootState) => state.OPEN_CHANGES);
  let earlier = changes.flatMap((each) => (each.kind === kind && each.request) || []);
  if (find && isLastDone) earlier.push(last.sent);

  function* end(found: Settled<T>): SagaGenerator<Outcome<T>> {
    if (found !== 'unknown') yield* put(forgetChanges(kind));
    if (typeof found === 'object') {
      yield* put(rememberChange({ kind }));
      return found;
    }
    const isUnknown = found === 'unknown';
    const message = isUnknown ? unsure : constants.TOAST_MESSAGE;
    if (!isQuiet) yield* put(setToast({ show: true, message }));
    return { failure: isUnknown ? { status: null } : {}, sent: earlier[0] ?? request };
  }

  if (find && earlier.length) {
    const found = yield* call(settle<T>, earlier, find);
    if (found !== 'not done') return yield* end(found);
    yield* put(forgetChanges(kind));
    earlier = [];
  }

  yield* put(rememberChange({ kind, request }));
  const answer = yield* callApi<T>({ ...request, isChange: true });
  if (answer.failure?.status === null) {
    const looks = isOnce ? LOOKS_FOR_ONE : 1;
    return yield* end(find ? yield* call(settle<T>, [request], find, looks) : 'unknown');
  }
  if (!answer.failure && isDone(answer.data)) return yield* end({ ...answer, sent: request });
  // What is done already can't be done again: an earlier try or another phone may have been faster.
  if (!answer.failure && find && !isRefusalFinal) {
    const found = yield* call(settle<T>, [request], find);
    if (typeof found === 'object') return yield* end(found);
  }
  yield* put(forgetLastTry(kind));
  if (answer.failure) return { ...answer, sent: request };
  if (earlier.length) return yield* end('unknown');
  if (!isQuiet && !isRefusalFinal) {
    yield* put(setToast({ show: true, message: constants.TOAST_MESSAGE }));
  }
  return { failure: { status: 200 }, sent: request };
}

type Settled<T> = { data: T; sent: ChangeRequest } | 'not done' | 'unknown';

/** Looks for each try until all is known, or the patience is at its end. */
function* settle<T>(
  tries: ChangeRequest[],
  find: NonNullable<Settling<T>['find']>,
  looks = 1,
): SagaGenerator<Settled<T>> {
  // Nothing is told of what this asks: the change comes first.
  yield* setContext({ isQuiet: true });
  yield* race([call(untilConnected), delay(LINE_IS_BACK_WITHIN)]);
  for (const [look, pause] of PATIENCE.entries()) {
    yield* delay(pause);
    let isKnown = true;
    for (const sent of tries) {
      const found = yield* find(sent);
      if (typeof found === 'object') return { ...found, sent };
      isKnown &&= found === 'not done';
    }
    if (isKnown && look + 1 >= looks) return 'not done';
  }
  return 'unknown';
}
