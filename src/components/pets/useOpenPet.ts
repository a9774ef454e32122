import { CommonActions } from '@react-navigation/native';
import { navigationRef, type RouteParams } from '@/navigation';
import store from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';
import { setPetItemInSchedule } from '@/store/scheduling/slice';
import { useNavigationHistory } from './NavigationHistory';

/** Opens a pet's details as the only page of the pets' tab. */
export function useOpenPet() {
  const { clearNavigationHistory } = useNavigationHistory();

  return (patientGuid: string, params?: RouteParams['PetDetailsScreen']) => {
    const pet = store
      .getState()
      .HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === patientGuid);
    store.dispatch(initResetPetDetails({ petVal: patientGuid, petDetails: pet }));
    store.dispatch(setPetItemInSchedule({ PetItem: pet ?? null }));
    store.dispatch(setShowArchived(Boolean(pet?.HidePet)));
    clearNavigationHistory();
    const routes = [{ name: 'PetDetailsScreen', params }];
    navigationRef.dispatch(
      CommonActions.navigate({ name: 'PetStack', params: { state: { index: 0, routes } } }),
    );
  };
}
