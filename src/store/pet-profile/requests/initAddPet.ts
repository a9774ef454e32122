import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import type { PetItem } from '../../home/types';
import { request } from '../../request';
import type { RootState } from '../../slices';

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

interface AddedPet {
  PatientID: string;
  Name: string;
}

interface AddPet extends NewPet {
  /** The service knows the user by the sign-in. */
  userName?: string;
  /** An earlier try got no answer, which says nothing about what became of it. */
  mayBeAdded?: boolean;
  onSuccess: (pet: AddedPet) => void;
  onFailed: (failure: Failure) => void;
}

/** Adds a pet to the client's. */
export const initAddPet = request(
  'ADDPET_REDUCER/initAddPet',
  function* initAddPetApisWorker({ userName, mayBeAdded, onSuccess, onFailed, ...pet }: AddPet) {
    const { data, failure } = yield* mayBeAdded ? findOrAdd(pet) : add(pet);
    if (failure) {
      console.log('Error adding pet:', failure);
      return onFailed(failure);
    }
    if (!data?.PatientID) throw new Error('The new pet has no id');
    onSuccess(data);
  },
);

function* add(pet: NewPet) {
  return yield* callApi<AddedPet>({ url: API_URLS.ADD_PET, data: pet });
}

/** The pet is there already if the client has one of that name which the app has not seen yet. */
function* findOrAdd(pet: NewPet) {
  const { HOME_REDUCER, PERSIST_REDUCER } = yield* select((state: RootState) => state);
  const { data: pets, failure } = yield* callApi<PetItem[]>({
    url: API_URLS.GET_MOBILE_PATIENT_DETAILS_FOR_MOBILE,
    params: { clientId: pet.clientId, userId: PERSIST_REDUCER.USER_INFO?.UserMembershipId },
  });
  if (failure) return { failure };
  const known = new Set(HOME_REDUCER.AllPetList.map(({ PatientGuid }) => PatientGuid));
  const found = pets.find(({ PatientGuid, Name }) => Name === pet.name && !known.has(PatientGuid));
  if (!found) return yield* add(pet);
  return { data: { PatientID: found.PatientGuid, Name: found.Name } };
}
