/*
 * Shows the item for a sample pet and for one with only a name.
 */
import { LRVPetItemNew } from '@/components/pets/LRVPetItemNew';
import { samplePets } from '../samplePets';

export const Pet = () => <LRVPetItemNew pet={samplePets[0]} />;
export const WithoutKey = () => <LRVPetItemNew pet={{ Name: 'Stray' }} />;
