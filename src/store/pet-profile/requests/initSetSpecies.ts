import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { SpeciesRecord } from '../../scheduling/types';
import { setSpecies } from '../slice';
import { orderSpecies } from '../species';

interface SetSpecies {
  onSuccess?: () => void;
  onFailed?: () => void;
  /** Loaded ahead: no page waits for them, and the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the species that a new pet may have. */
export const initSetSpecies = request(
  'ADDPET_REDUCER/initSetSpecies',
  function* initAddPetFetchSpeciesApisWorker({ onSuccess, onFailed }: SetSpecies = {}) {
    const { data, failure } = yield* callApi<SpeciesRecord[]>({ url: API_URLS.GET_SPECIES });
    if (!Array.isArray(data)) {
      console.log('Error fetching species data:', failure);
      return onFailed?.();
    }
    yield* put(setSpecies({ SPECIES: orderSpecies(data) }));
    onSuccess?.();
  },
);
