import { call, delay, put, select, setContext, type SagaGenerator } from 'typed-redux-saga';
import { constants, UNSURE } from '@/foundation/tables/messages';
import { setToast } from '../app/appSlice';
import type { RootState } from '../slices';
import type { ApiArguments } from './Api';
import { callApi, type Answer } from './callApi';
import { forgetChanges, rememberChange } from './openChanges';

/** What became of a change whose answer got lost: the reply that it would have had, or one of these. */
export type Found<T> = { data: T } | 'not done' | 'unknown';

interface Settling<T> {
  /** What it changes, the visit or the pet: another one's lost answer says nothing about it. */
  of?: string;
  /** Looks whether a try was done. Left out where nothing can be asked. */
  find?: (sent: ApiArguments) => SagaGenerator<Found<T>>;
  /** Some services refuse in a reply that looks like any other. */
  isDone?: (data: T) => boolean;
  /** Whoever asks has words of its own for such a refusal, and takes it as the last one. */
  isRefusalFinal?: boolean;
  /** What the user reads when nobody can tell. */
  unsure?: string;
}

/** A lift, a car park: the line is often back soon. The pauses before each look, in milliseconds. */
const PATIENCE = [0, 1000, 2000, 4000];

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
  { isQuiet, ...request }: ApiArguments,
  { of = '', find, isDone = () => true, isRefusalFinal, unsure = UNSURE.CHANGE }: Settling<T> = {},
): SagaGenerator<Answer<T>> {
  const kind = `${request.url.URI} ${of}`;
  const changes = yield* select((state: RootState) => state.OPEN_CHANGES);
  let earlier = changes.flatMap((each) => (each.kind === kind && each.request) || []);

  function* end(found: Found<T>) {
    if (found !== 'unknown') yield* put(forgetChanges(kind));
    if (typeof found === 'object') {
      yield* put(rememberChange({ kind }));
      return found;
    }
    const isUnknown = found === 'unknown';
    const message = isUnknown ? unsure : constants.TOAST_MESSAGE;
    if (!isQuiet) yield* put(setToast({ show: true, message }));
    return { failure: isUnknown ? { status: null } : {} };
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
    return yield* end(find ? yield* call(settle<T>, [request], find) : 'unknown');
  }
  if (answer.failure) {
    if (!earlier.length) yield* put(forgetChanges(kind));
    return answer;
  }
  if (isDone(answer.data)) return yield* end(answer);
  // What is done already can't be done again: an earlier try or another phone may have been faster.
  const found = find && !isRefusalFinal && (yield* call(settle<T>, [request], find));
  if (typeof found === 'object') return yield* end(found);
  if (earlier.length) return yield* end('unknown');
  yield* put(forgetChanges(kind));
  if (!isQuiet && !isRefusalFinal) {
    yield* put(setToast({ show: true, message: constants.TOAST_MESSAGE }));
  }
  return { failure: { status: 200 } };
}

/** Looks for each try until all is known, or the patience is at its end. */
function* settle<T>(tries: ApiArguments[], find: NonNullable<Settling<T>['find']>) {
  // Nothing is told of what this asks: the change comes first.
  yield* setContext({ isQuiet: true });
  for (const pause of PATIENCE) {
    yield* delay(pause);
    let isKnown = true;
    for (const request of tries) {
      const found = yield* find(request);
      if (typeof found === 'object') return found;
      isKnown &&= found === 'not done';
    }
    if (isKnown) return 'not done';
  }
  return 'unknown';
}
