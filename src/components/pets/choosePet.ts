import { store, type RootState } from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';

/**
 * Makes this the pet that the open pages are about. The pet of a booking is kept apart. A page that the user
 * comes back to hands over what was `known` of the pet when he left.
 */
export function choosePet(patientGuid: string, known?: RootState) {
  const pet = store
    .getState()
    .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === patientGuid);
  store.dispatch(initResetPetDetails({ petVal: patientGuid, petDetails: pet, known }));
  store.dispatch(setShowArchived(Boolean(pet?.HidePet)));
}
