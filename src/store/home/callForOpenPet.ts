import { cancel, select } from 'typed-redux-saga';
import { callApi, type ApiArguments } from '../api';
import type { RootState } from '../slices';

const openPet = ({ HOME_REDUCER }: RootState) => HOME_REDUCER.PetItem?.PatientGuid;

/**
 * Asks for records of a pet; gives nothing when the request failed. Once another pet is open, the
 * run ends here, as if it had been cancelled: its reply would stand under the wrong name.
 */
export function* callForOpenPet<T extends object>(request: ApiArguments) {
  const pet = yield* select(openPet);
  const { data } = yield* callApi<T>(request);
  if ((yield* select(openPet)) !== pet) yield* cancel();
  return typeof data === 'object' ? (data ?? undefined) : undefined;
}
