import { call, getContext } from 'typed-redux-saga';
import { isGuid, plainId } from '@/foundation/rules/ids';
import type { HttpFailure } from '@/platform/http';
import { Api, type ApiArguments } from './Api';

/** Its `status` is null when no answer came, and missing when nothing was sent. */
export type Failure = Partial<HttpFailure>;

/** A reply, or why there is none. */
export type Answer<T> = { data: T; failure?: undefined } | { data?: undefined; failure: Failure };

/** Too many ask the service at once. It has done nothing, and the user is not to blame. */
const TOO_MANY_REQUESTS = 429;

/** The service has said no. Silence and a breakdown prove nothing: neither a mistake of the user's, nor what was done. */
export const isRefusal = (failure: Failure) =>
  typeof failure.status === 'number' &&
  failure.status !== TOO_MANY_REQUESTS &&
  !isBreakdown(failure);

/** The service has refused in a reply with the status 200, like any other reply. */
export const isDeclined = ({ status }: Failure) => status === 200;
export const DECLINED: Failure = { status: 200 };

/** The service has failed, maybe when the work was done already. */
export const isBreakdown = ({ status }: Failure) => (status ?? 0) >= 500;

/** No answer came: what was asked may have been done. */
export const isUnsure = ({ status }: Failure) => status === null;

/** What holds for all that the running request asks the services, such as that it `isQuiet`. */
export const asking = () => getContext<Partial<ApiArguments>>('asking');

/** Asks a service from a worker. Never throws; `false`, 0 and "" are answers. A question ends with its worker. */
export function* callApi<T>(request: ApiArguments) {
  const line = new AbortController();
  try {
    return yield* call(answer<T>, { ...(yield* asking()), ...request, signal: line.signal });
  } finally {
    line.abort();
  }
}

/**
 * Asks a service outside a worker. Lists come without empty entries, which would cost a whole page. The ids
 * of pets and visits can be compared, and a missing name of a pet or hospital is an empty text.
 */
export async function answer<T>(request: ApiArguments): Promise<Answer<T>> {
  try {
    const reply = await Api(request);
    return 'data' in reply && reply.data !== undefined
      ? { data: readable(reply.data as T) }
      : { failure: reply as HttpFailure };
  } catch (failure) {
    return { failure: failure as Failure };
  }
}

/** Ids that come in either case. Rooms, tokens and keys are not among them: their case counts. */
const namesPetOrVisit = /^(patient|appointment|invoice|encoun?ter)\w*(id|guid)$/i;

const namesPetOrHospital = /^(hospital|patient)?name$/i;

/** Changes the reply itself: copying years of records would take long. */
function readable<T>(reply: T): T {
  if (typeof reply !== 'object' || reply === null) return reply;
  if (Array.isArray(reply)) return reply.filter((entry) => entry !== null).map(readable) as T;
  for (const name in reply) {
    const value = reply[name];
    if (value === null && namesPetOrHospital.test(name)) reply[name] = '' as typeof value;
    else if (typeof value === 'object') reply[name] = readable(value);
    else if (typeof value === 'string' && isGuid(value) && namesPetOrVisit.test(name)) {
      reply[name] = plainId(value) as typeof value;
    }
  }
  return reply;
}
