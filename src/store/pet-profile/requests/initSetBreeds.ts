import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { BreedRecord } from '../../scheduling/types';
import { setBreeds } from '../slice';

/** Loads the breeds of all species. */
export const initSetBreeds = request(
  'ADDPET_REDUCER/initSetBreeds',
  function* initAddPetFetchBreedsApisWorker() {
    const { data, failure } = yield* callApi<BreedRecord[]>({ url: API_URLS.GET_BREEDS });
    if (!Array.isArray(data)) return console.log('Error fetching breeds data:', failure);
    const BREEDS = data.map((breed) => ({ ...breed, name: breed.Name, id: breed.Identity }));
    yield* put(setBreeds({ BREEDS }));
  },
);
