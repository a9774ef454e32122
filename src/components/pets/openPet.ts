import { openAlone } from '@/navigation';
import { choosePet } from './choosePet';

/** Opens a pet's overview as the only page of the pets' tab. `routeName` says where that is, if not at home. */
export function openPet(petId: string, routeName?: 'Resource') {
  choosePet(petId);
  openAlone('PetStack', 'PetDetailsScreen', { petId, routeName });
}
