import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { readBreeds } from '../breeds';
import { setBreedsAndSpecies } from '../slice';
import type { BreedRecord, SpeciesRecord } from '../types';

const DOG = 3;
const CAT = 5;

interface BreedsAndSpecies {
  onSuccess?: () => void;
  onFailed?: () => void;
  /** Loaded ahead: no page waits for them, and the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the species that guests choose among, with all breeds. */
export const initSetBreedsAndSpecies = request(
  'SCHEDULE_REDUCER/initSetBreedsAndSpecies',
  function* initFetchBreedSpecierApisWorker({ onSuccess, onFailed }: BreedsAndSpecies = {}) {
    const { data: species } = yield* callApi<SpeciesRecord[]>({ url: API_URLS.GET_SPECIES });
    if (!Array.isArray(species)) return onFailed?.();
    const { data: breeds } = yield* callApi<BreedRecord[]>({ url: API_URLS.GET_BREEDS });
    if (!Array.isArray(breeds)) return onFailed?.();
    yield* put(
      setBreedsAndSpecies({
        BREEDS: readBreeds(breeds),
        SPECIES: species.filter(({ Identity }) => Identity === DOG || Identity === CAT),
      }),
    );
    onSuccess?.();
  },
);
