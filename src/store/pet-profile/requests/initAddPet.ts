import { API_URLS } from '@/foundation/tables/endpoints';
import type { HttpFailure } from '@/platform/http';
import { callApi } from '../../api';
import { request } from '../../request';

interface NewPet {
  name: string;
  speciesId: number;
  breedId: number;
  mixedBreed: boolean;
  /** "MN", "M", "FS", "F" or "UN". */
  sexCode: string;
  color: string;
  /** "MM/DD/YYYY". */
  birthday: string;
  weight: number;
  clientId: string | undefined;
  homeHospitalId: null;
  liveCall: true;
}

interface AddPet extends NewPet {
  /** The service knows the user by the sign-in. */
  userName?: string;
  onSuccess: (pet: { PatientID: string; Name: string }) => void;
  onFailed: (failure: Partial<HttpFailure>) => void;
}

/** Adds a pet to the client's. */
export const initAddPet = request(
  'ADDPET_REDUCER/initAddPet',
  function* initAddPetApisWorker({ userName, onSuccess, onFailed, ...pet }: AddPet) {
    const { data, failure } = yield* callApi<{ PatientID: string; Name: string }>({
      url: API_URLS.ADD_PET,
      data: pet,
    });
    if (failure) {
      console.log('Error adding pet:', failure);
      return onFailed(failure);
    }
    if (!data?.PatientID) throw new Error('The new pet has no id');
    onSuccess(data);
  },
);
