import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { SHORT_PATIENCE } from '@/platform/timeLimit';
import { setToast } from '../app/appSlice';
import type { RootState } from '../slices';
import { askFirst } from './askFirst';
import { answer, DECLINED, isBreakdown, isRefusal, isUnsure, type Failure } from './callApi';
import { inTurn } from './inTurn';
import { lookFor, lookForLost, nobodyKnows, type Find, type Outcome } from './lookForTries';
import {
  changeMade,
  changeRefused,
  changeSent,
  kindOf,
  triesOf,
  type ChangeRequest,
} from './openChanges';

interface Settling<T> {
  /** The visit or pet that changes: lost answers about another one say nothing about this request. */
  of?: string;
  /** Must not be done twice, like a booking: what another page has just sent counts as this request, too. */
  isOnce?: boolean;
  /** Another phone may have made the same change: `find` looks for that before anything is sent. */
  mayBeThere?: boolean;
  /** Asks the services whether a try was done. Left out where they can't tell. */
  find?: Find<T>;
  /** Whether a reply says that the change was made. By default each does but a plain `false`. */
  isDone?: (data: T) => boolean;
  /** The caller has words of its own for a refusal: no error sheet opens. */
  isRefusalTold?: boolean;
  /**
   * After which answers `find` isn't asked about this try, for it changes something itself or proves too little:
   * after a plain no, or also when the services have broken down.
   */
  finalAnswer?: 'no' | 'no or breakdown';
  /** What the user reads when nobody can tell whether the change was made. */
  unsure?: (typeof UNSURE)[keyof typeof UNSURE];
  /** What the user reads when the change was not made. */
  refused?: string;
}

/**
 * Asks a service to change something, and comes back when it is known how that ended:
 *
 *     const { data, failure } = yield* change(
 *       { url: API_URLS.MAKE_AN_APPOINTMENT, data: body },
 *       { of: petId, find: () => findBooked(body) },
 *     );
 *
 * Earlier tries whose answers were lost are looked for first: if one of them was done, the change has succeeded.
 * Else the request goes out. If its answer gets lost, `find` looks for this try, too. A try that isn't found may
 * still be done later: the failure `isUnsure`, and the next call looks for that try first.
 */
export function* change<T>(
  request: ChangeRequest,
  settling: Settling<T> = {},
): SagaGenerator<Outcome<T>> {
  const kind = kindOf(request.url, settling.of);
  // If no earlier answer is missing, the client knows how the last try ended: this is a new request, no repeat.
  const isSought = (yield* select(triesOf, kind)).length > 0;
  // On a slow line the user may leave the page, and send the same from the next one: the second waits for the first.
  return yield* inTurn<Outcome<T>>(kind, function* (last) {
    const earlier = yield* select(triesOf, kind);
    // The request that another page has just sent may be the same as this one.
    if (isSought && last && !last.failure) {
      if (settling.isOnce) return last;
      earlier.push(last.sent);
    }
    const found = yield* lookFor(earlier, settling.find);
    // If the services can't tell, only what must not be done twice has to wait until they can.
    const isSettled = found && (!found.failure || settling.isOnce);
    // A copy, made only now: the body may depend on what `find` has learned of earlier tries.
    const outcome = isSettled ? found : yield* send(kind, { ...request }, settling, earlier);
    if (outcome.failure) yield* tell(outcome.failure, request, settling);
    else yield* put(changeMade(kind));
    return outcome;
  });
}

function* send<T>(
  kind: string,
  request: ChangeRequest,
  settling: Settling<T>,
  earlier: ChangeRequest[],
): SagaGenerator<Outcome<T>> {
  const { find, mayBeThere, isOnce, isDone = (data) => data !== false, finalAnswer } = settling;
  yield* put(changeSent({ kind, request }));
  const there = mayBeThere && (yield* askFirst(() => lookFor([request], find), SHORT_PATIENCE));
  if (there && !there.failure) return there;
  // Not by `callApi`: a change goes on when the client signs out.
  const reply = yield* call(answer<T>, { isChange: true, ...request, isQuiet: true });
  if (reply.failure && isUnsure(reply.failure)) return yield* lookForLost(request, find);
  if (!reply.failure && isDone(reply.data)) return { ...reply, sent: request };

  const { APP_IS_UNDER_MAINTENANCE: isClosed } = yield* select(
    (state: RootState) => state.APP_REDUCER,
  );
  // Services refuse what is done already: by an earlier try, by another phone, or because the line has
  // repeated the request by itself. Services that broke down may have done it before that; those that are closed
  // for maintenance have not.
  const mayBeDone = reply.failure
    ? isBreakdown(reply.failure) && !isClosed && finalAnswer !== 'no or breakdown'
    : !finalAnswer;
  // Where this try can't have been done, an earlier one that nobody could tell of may be why it was refused.
  const done = yield* lookFor(mayBeDone ? [request] : earlier, find);
  if (done) return done;
  // Where nobody can look, a breakdown leaves open whether something was done that must not be done twice.
  const isOpen = earlier.length > 0 || (isOnce && reply.failure);
  if (mayBeDone && !find && isOpen) return nobodyKnows(request);
  yield* put(changeRefused(kind));
  return { failure: reply.failure ?? DECLINED, sent: request };
}

function* tell<T>(
  failure: Failure,
  { isQuiet }: ChangeRequest,
  { isRefusalTold, unsure = UNSURE.CHANGE, refused = constants.TOAST_MESSAGE }: Settling<T>,
) {
  if (isQuiet || (isRefusalTold && isRefusal(failure))) return;
  yield* put(setToast({ show: true, message: isUnsure(failure) ? unsure : refused }));
}
