import { store } from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';
import { setPetItemInSchedule } from '@/store/scheduling/slice';

/** Makes one of the client's pets the current one, for its own pages and for a booking. */
export function choosePet(patientGuid: string) {
  const pet = store
    .getState()
    .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === patientGuid);
  store.dispatch(initResetPetDetails({ petVal: patientGuid, petDetails: pet }));
  store.dispatch(setPetItemInSchedule({ PetItem: pet ?? null }));
  store.dispatch(setShowArchived(Boolean(pet?.HidePet)));
}
