import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { setToast } from '../app/appSlice';
import { askFirst } from './askFirst';
import { callApi, DECLINED, isBreakdown, isDeclined, isUnsure, type Failure } from './callApi';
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
  /** What it changes, the visit or the pet: another one's lost answer says nothing about it. */
  of?: string;
  /** It is done once only, like a booking: what another page has just sent is this one, too. */
  isOnce?: boolean;
  /** Another phone may have made it: that is looked for before anything is sent. */
  mayBeThere?: boolean;
  /** Looks whether a try was done. Left out where nothing can be asked. */
  find?: Find<T>;
  /** Some services refuse in a reply that looks like any other. By default that is a plain `false`. */
  isDone?: (data: T) => boolean;
  /** Whoever asks has words of its own for such a refusal. */
  isRefusalTold?: boolean;
  /** What was refused isn't looked for: that would change something, too, or prove too little. */
  isRefusalFinal?: boolean;
  /** What the user reads when nobody can tell. */
  unsure?: (typeof UNSURE)[keyof typeof UNSURE];
}

/**
 * Asks a service to change something, and comes back when it is known how that ended:
 *
 *     const { data, failure } = yield* change(
 *       { url: API_URLS.MAKE_AN_APPOINTMENT, data: body },
 *       { of: petId, find: () => findBooked(body) },
 *     );
 *
 * Tries that may be done are looked for first: found, they are the success. Then the request goes out.
 * Without an answer it is looked for, too; not found, it may still be done. That failure `isUnsure`, and
 * the try stays open until the next one.
 */
export function* change<T>(
  request: ChangeRequest,
  settling: Settling<T> = {},
): SagaGenerator<Outcome<T>> {
  const kind = kindOf(request.url, settling.of);
  // What nobody looks for any more, for the client has seen it done, is another wish.
  const isSought = (yield* select(triesOf, kind)).length > 0;
  // A slow line holds no page for ever, and the next page may send the same.
  return yield* inTurn<Outcome<T>>(kind, function* (last) {
    const earlier = yield* select(triesOf, kind);
    // What another page has just done may be what is wished for here.
    if (isSought && last && !last.failure) {
      if (settling.isOnce) return last;
      earlier.push(last.sent);
    }
    const found = yield* lookFor(earlier, settling.find);
    const outcome = found ?? (yield* send(kind, request, settling, earlier));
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
  const { find, isOnce, mayBeThere, isDone = (data) => data !== false, isRefusalFinal } = settling;
  yield* put(changeSent({ kind, request }));
  const there = mayBeThere && (yield* askFirst(() => lookFor([request], find)));
  if (there && !there.failure) return there;
  const answer = yield* callApi<T>({ isChange: true, ...request, isQuiet: true });
  if (answer.failure && isUnsure(answer.failure)) return yield* lookForLost(request, find);
  if (!answer.failure && isDone(answer.data)) return { ...answer, sent: request };

  // What is done already can't be done again: an earlier try or another phone may have been faster, or
  // the line has repeated the request by itself. Services that broke down may have done it before.
  if (answer.failure ? isOnce && isBreakdown(answer.failure) : !isRefusalFinal) {
    const done = yield* lookFor([request], find);
    if (done) return done;
    if (!find && earlier.length > 0) return nobodyKnows(earlier[0]);
  }
  yield* put(changeRefused(kind));
  return { failure: answer.failure ?? DECLINED, sent: request };
}

function* tell<T>(
  failure: Failure,
  { isQuiet }: ChangeRequest,
  { isRefusalTold, unsure = UNSURE.CHANGE }: Settling<T>,
) {
  if (isQuiet || (isRefusalTold && isDeclined(failure))) return;
  const message = isUnsure(failure) ? unsure : constants.TOAST_MESSAGE;
  yield* put(setToast({ show: true, message }));
}
