import { CommonActions } from '@react-navigation/native';
import { navigationRef, type RouteParams } from '@/navigation';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { choosePet } from './choosePet';

/** Opens a pet's details as the only page of the pets' tab. */
export function useOpenPet() {
  const { clearNavigationHistory } = useNavigationHistory();

  return (patientGuid: string, params?: RouteParams['PetDetailsScreen']) => {
    choosePet(patientGuid);
    clearNavigationHistory();
    const routes = [{ name: 'PetDetailsScreen', params }];
    navigationRef.dispatch(CommonActions.navigate('PetStack', { state: { index: 0, routes } }));
  };
}
