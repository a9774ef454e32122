import { cancel, select } from 'typed-redux-saga';
import { callApi, type ApiArguments } from '../api';
import type { Answer } from '../api/callApi';
import type { RootState } from '../slices';

const openPet = ({ HOME_REDUCER }: RootState) => HOME_REDUCER.PetItem?.PatientGuid;

/**
 * Asks for a list or record of a pet; any other reply is a failure. Once another pet is open, the run
 * ends here as if cancelled: what came would stand under the wrong name.
 */
export function* callForOpenPet<T extends object>(request: ApiArguments) {
  const pet = yield* select(openPet);
  const answer = yield* callApi<T>(request);
  if ((yield* select(openPet)) !== pet) yield* cancel();
  const { data, failure } = answer;
  if (typeof data === 'object' && data !== null) return { data: withoutGaps(data) } as Answer<T>;
  return { failure: failure ?? { message: 'Not a record' } } as Answer<T>;
}

/** One empty entry in a list must not cost the pet's page. Years of records aren't copied for that. */
function withoutGaps<T>(reply: T): T {
  if (typeof reply !== 'object' || reply === null) return reply;
  if (Array.isArray(reply)) return reply.filter((entry) => entry !== null).map(withoutGaps) as T;
  for (const name in reply) reply[name] = withoutGaps(reply[name]);
  return reply;
}
