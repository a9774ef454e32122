import { openAlone } from '@/navigation';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { choosePet } from './choosePet';

/** Opens a pet's overview as the only page of the pets' tab. `routeName` says where that is, if not at home. */
export function useOpenPet() {
  const { clearNavigationHistory } = useNavigationHistory();

  return (petId: string, from?: { routeName: string }) => {
    choosePet(petId);
    clearNavigationHistory();
    openAlone('PetStack', 'PetDetailsScreen', { petId, ...from });
  };
}
