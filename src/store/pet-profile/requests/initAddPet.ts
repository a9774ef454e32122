import { select } from 'typed-redux-saga';
import type { NewPet } from '@/components/pet-form/petFacts';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, type ChangeRequest, type Failure, type Found } from '../../api';
import { askForPets } from '../../home/askForPets';
import { request } from '../../request';
import type { RootState } from '../../slices';

/** As the services take it. */
interface PetRecord {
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

interface AddPet extends PetRecord {
  /** As the page shows it. */
  described: NewPet;
  /** The name that the form had at a try which may have come through. */
  triedName?: string;
  /** The service knows the user by the sign-in. */
  userName?: string;
  /** Also gets how the added one was described: an earlier try may have said something else. */
  onSuccess: (pet: AddedPet, described: NewPet) => void;
  onFailed: (failure?: Failure) => void;
}

/** Adds a pet to the client's. */
export const initAddPet = request(
  'ADDPET_REDUCER/initAddPet',
  function* initAddPetApisWorker({
    userName,
    triedName,
    described,
    onSuccess,
    onFailed,
    ...pet
  }: AddPet) {
    const loaded = yield* select((state: RootState) => state.HOME_REDUCER.AllPetList);
    const pets = loaded.length ? loaded : yield* askForPets();
    if (!pets) return onFailed();
    const { data, failure, sent } = yield* change<AddedPet>(
      {
        url: API_URLS.ADD_PET,
        data: pet,
        before: pets.map(({ PatientGuid }) => PatientGuid),
        wish: described,
      },
      {
        of: triedName ?? pet.name,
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

/** Looks for the new pet. The client may have had one of that name before. */
function* findAdded({ data, before }: ChangeRequest) {
  const { name, birthday } = data as PetRecord;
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
