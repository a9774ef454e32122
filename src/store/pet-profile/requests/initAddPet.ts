import { select } from 'typed-redux-saga';
import type { NewPet } from '@/components/pet-form/petFacts';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { getGenderCode } from '@/foundation/rules/petKinds';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, type ChangeRequest, type Failure, type Found } from '../../api';
import { askForPets } from '../../home/askForPets';
import { request } from '../../request';
import type { RootState } from '../../slices';

interface AddedPet {
  PatientID: string;
  Name: string;
}

interface AddPet {
  pet: NewPet;
  /** The name that the form had at a try which may have come through. */
  triedName?: string;
  /** Also gets how the added one was described: an earlier try may have said something else. */
  onSuccess: (added: AddedPet, described: NewPet) => void;
  onFailed: (failure?: Failure) => void;
}

/** Adds a pet to the client's. */
export const initAddPet = request(
  'ADDPET_REDUCER/initAddPet',
  function* initAddPetApisWorker({ pet, triedName, onSuccess, onFailed }: AddPet) {
    const client = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
    const loaded = yield* select((state: RootState) => state.HOME_REDUCER.AllPetList);
    const pets = loaded.length ? loaded : yield* askForPets();
    if (!pets) return onFailed();
    const { data, failure, sent } = yield* change<AddedPet>(
      {
        url: API_URLS.ADD_PET,
        data: recordOf(pet, client?.ClientGuid),
        before: pets.map(({ PatientGuid }) => PatientGuid),
        // Of the photo nobody asks, and a try is kept.
        wish: { ...pet, photo: '' },
      },
      {
        of: triedName ?? pet.petName,
        isOnce: true,
        find: findAdded,
        isDone: (added) => !!added?.PatientID,
        unsure: UNSURE.PET,
      },
    );
    if (failure) {
      console.log('Error adding pet:', failure);
      return onFailed(failure);
    }
    onSuccess(data, sent.wish as NewPet);
  },
);

/** As the services take it. */
const recordOf = (pet: NewPet, clientId: string | undefined) => ({
  name: pet.petName,
  speciesId: Number(pet.species.Identity),
  breedId: pet.breedId,
  mixedBreed: pet.isMixedBreed,
  sexCode: getGenderCode(pet),
  color: pet.petColor,
  birthday: pet.petBirthday,
  weight: Number(pet.petWeight),
  clientId,
  homeHospitalId: null,
  liveCall: true,
});

/** Looks for the new pet. The client may have had one of that name before. */
function* findAdded({ data, before }: ChangeRequest) {
  const { name, birthday } = data as ReturnType<typeof recordOf>;
  const pets = yield* askForPets();
  if (!pets) return 'unknown';
  const pet = pets.find(
    ({ PatientGuid, Name, PetInformation }) =>
      !before?.includes(PatientGuid) &&
      Name === name &&
      formatDate(readDate(PetInformation?.Birthday), 'slashDay') === birthday,
  );
  const found: Found<AddedPet> = pet
    ? { data: { PatientID: pet.PatientGuid, Name: pet.Name } }
    : 'not done';
  return found;
}
