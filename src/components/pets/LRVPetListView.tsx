import type { FC } from 'react';
import type { PetItem } from '@/store/home/types';
import type { SpeciesRecord } from '@/store/scheduling/types';

interface LRVPetListViewProps {
  data?: (PetItem | SpeciesRecord)[];
  selected?: PetItem | SpeciesRecord | null;
  onClick?: (petKey: string) => void;
  rightIcon?: 'clock' | 'checked';
  rightIconPress?: (petKey: string) => void;
  secondaryDataStatus?: boolean;
  labelFontSize?: number;
  labelFontColor?: string;
  grayscale?: boolean;
  isPetListFromHome?: boolean;
  isSchedulePet?: boolean;
  testID?: string;
}

/** Pets or species as tiles, for the caller to lay out. */
export const LRVPetListView: FC<LRVPetListViewProps> = () => null;
