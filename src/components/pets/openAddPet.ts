import { fireAnalyticEvent } from '@/foundation/analytics';
import { goTo } from '@/navigation';
import { store } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { setScreenForAddNewPetClose, setScreenForAddNewPetDone } from '@/store/scheduling/slice';

/** Opens the form for a new pet, which remembers where its owner came from. */
export function openAddPet(from: 'Home' | 'WhoAreWeScheduling') {
  fireAnalyticEvent('Create_Your_Pets_Profile');
  store.dispatch(initSetSpecies({ isQuiet: true }));
  store.dispatch(setScreenForAddNewPetDone(from));
  store.dispatch(setScreenForAddNewPetClose(from));
  goTo('AddPet');
}
