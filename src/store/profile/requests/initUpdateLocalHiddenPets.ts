import { put } from 'typed-redux-saga';
import { sortByBirthDay, sortByName } from '@/foundation/rules/petLists';
import { setAllPetList, setPetList } from '../../home/slice';
import type { PetItem } from '../../home/types';
import { request } from '../../request';

interface UpdateLocalHiddenPets {
  /** All pets, hidden ones too. */
  petList: PetItem[];
  petId: string;
  /** True hides the pet. */
  showOrHide: boolean;
}

/** Archives a pet on this device, or brings it back, so that it moves at once. */
export const initUpdateLocalHiddenPets = request(
  'MY_PETS_SETTINGS_REDUCER/UpdateLocalPets',
  function* initUpdateLocalPetsWorker({ petList, petId, showOrHide }: UpdateLocalHiddenPets) {
    const pets = petList.map((pet) =>
      pet.PatientGuid === petId ? { ...pet, HidePet: showOrHide } : pet,
    );
    yield* put(setPetList({ data: sortByBirthDay(pets, true) }));
    yield* put(setAllPetList({ data: sortByName(sortByBirthDay(pets, false)) }));
  },
);
