import type { FC } from 'react';
import type { PetItem } from '@/store/home/types';

interface LRVPetItemNewProps {
  petKey: string;
  pet: PetItem;
  onClick?: (petKey: string) => void;
  testID?: string;
}

/** A pet as a row: photo, age, plan. */
export const LRVPetItemNew: FC<LRVPetItemNewProps> = () => null;
