import { cancel, select } from 'typed-redux-saga';
import { callApi, type ApiArguments } from '../api';
import type { Answer } from '../api/callApi';
import type { RootState } from '../slices';

const openPet = ({ HOME_REDUCER }: RootState) => HOME_REDUCER.PetItem?.PatientGuid;

/**
 * Asks for a list or record of the open pet; any other reply is a failure. If another pet is open by the
 * time that it comes, the run ends here as if cancelled: it would stand under the wrong name.
 */
export function* callForOpenPet<T extends object>(request: ApiArguments) {
  const pet = request.params?.patientId ?? (yield* select(openPet));
  const answer = yield* callApi<T>(request);
  if ((yield* select(openPet)) !== pet) yield* cancel();
  const { data, failure } = answer;
  if (typeof data === 'object' && data !== null) return { data };
  return { failure: failure ?? { message: 'Not a record' } } as Answer<T>;
}
