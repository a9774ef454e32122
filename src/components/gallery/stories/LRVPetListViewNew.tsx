/*
 * Shows the list with all sample pets, with isplanName on, with the first two as archived, and
 * with none.
 */
import { LRVPetListViewNew } from '@/components/pets/LRVPetListViewNew';
import { samplePets } from '../samplePets';

export const Chat = () => <LRVPetListViewNew data={samplePets} />;
export const Plans = () => <LRVPetListViewNew data={samplePets} isplanName />;
export const Archived = () => <LRVPetListViewNew data={samplePets.slice(0, 2)} archived />;
export const Nobody = () => <LRVPetListViewNew data={[]} />;
