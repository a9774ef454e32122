import { select } from 'typed-redux-saga';
import type { NewPet, PetAnswers } from '@/components/pet-form/petFacts';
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
  /** The pet, as `whichPet` names it, that the same form has sent before and that may have been added. */
  triedPet?: string;
  /** Also gets how the added pet was described: an earlier try may have sent something else. */
  onSuccess: (added: AddedPet, described: NewPet) => void;
  onFailed: (failure?: Failure) => void;
}

/** Pets that were just added here: the client's list may not have them yet. */
const added: string[] = [];

/** Adds a pet to the client's. */
export const initAddPet = request(
  'ADDPET_REDUCER/initAddPet',
  function* initAddPetApisWorker({ pet, triedPet, onSuccess, onFailed }: AddPet) {
    const client = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_INFO);
    const known = yield* select((state: RootState) => state.HOME_REDUCER.AllPetList);
    const { data, failure, sent } = yield* change<AddedPet>(
      {
        url: API_URLS.ADD_PET,
        data: recordOf(pet, client?.ClientGuid),
        before: [...known.map(({ PatientGuid }) => PatientGuid), ...added],
        // A try may be kept on the disk, and nobody needs the photo of it.
        wish: { ...pet, photo: '' },
      },
      {
        of: triedPet ?? whichPet(pet),
        isOnce: true,
        mayBeThere: true,
        find: findAdded,
        isDone: (added) => !!added?.PatientID,
        unsure: UNSURE.PET,
      },
    );
    if (failure) {
      console.log('Error adding pet:', failure);
      return onFailed(failure);
    }
    added.push(data.PatientID);
    onSuccess(data, sent.wish as NewPet);
  },
);

/** Tells new pets apart: a household may have two of one name. */
export const whichPet = ({ petName, petBirthday }: PetAnswers) =>
  `${petName.trim()} ${petBirthday}`;

/** The pet as the services take it. */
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

/** Looks for the new pet. The client may have had one of that name before; an archived pet is never new. */
function* findAdded({ data, before }: ChangeRequest) {
  const { name, birthday } = data as ReturnType<typeof recordOf>;
  const pets = yield* askForPets();
  if (!pets) return 'unknown';
  const pet = pets.find(
    ({ PatientGuid, Name, PetInformation }) =>
      !before?.includes(PatientGuid) &&
      !PetInformation?.HidePet &&
      Name === name &&
      formatDate(readDate(PetInformation?.Birthday), 'slashDay') === birthday,
  );
  const found: Found<AddedPet> = pet
    ? { data: { PatientID: pet.PatientGuid, Name: pet.Name } }
    : 'not done';
  return found;
}
