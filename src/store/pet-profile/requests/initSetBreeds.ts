import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { readBreeds } from '../../scheduling/breeds';
import type { BreedRecord } from '../../scheduling/types';
import { setBreeds } from '../slice';

interface SetBreeds {
  onSuccess?: () => void;
  onFailed?: () => void;
  /** The user hears of no failure: he is told once he looks for a breed. */
  isQuiet?: boolean;
}

/** Loads the breeds of all species. */
export const initSetBreeds = request(
  'ADDPET_REDUCER/initSetBreeds',
  function* initAddPetFetchBreedsApisWorker({ onSuccess, onFailed }: SetBreeds = {}) {
    const { data, failure } = yield* callApi<BreedRecord[]>({ url: API_URLS.GET_BREEDS });
    if (!Array.isArray(data)) {
      console.log('Error fetching breeds data:', failure);
      return onFailed?.();
    }
    yield* put(setBreeds({ BREEDS: readBreeds(data) }));
    onSuccess?.();
  },
);
