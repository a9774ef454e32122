import { store, type RootState } from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';

/**
 * Makes one of the client's pets the current one, whose pages are open. A booking has its own. A page
 * that was left brings what was `known` then.
 */
export function choosePet(patientGuid: string, known?: RootState) {
  const pet = store
    .getState()
    .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === patientGuid);
  store.dispatch(initResetPetDetails({ petVal: patientGuid, petDetails: pet, known }));
  store.dispatch(setShowArchived(Boolean(pet?.HidePet)));
}
