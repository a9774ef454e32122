import type { FC } from 'react';
import type { PetItem } from '@/store/home/types';

interface LRVPetListViewNewProps {
  data?: PetItem[];
  onClick?: (petKey: string) => void;
  onBlur?: () => void;
  archived?: boolean;
  /** The plan and its state in place of breed, gender and age. */
  isplanName?: boolean;
  ispetListNwp?: boolean;
  mainRadiusNum?: number;
  puppyRadiousNum?: number;
  vwpLeftMarginNum?: number;
  VWPBadgeTopMarginNum?: number;
  VWPBadgeRightMarginNum?: number;
  accessBadgeTopMarginNum?: number;
  accessBadgeRightMarginNum?: number;
  petProfileLeftMarginNum?: number;
  testID?: string;
}

/** Pets as rows. */
export const LRVPetListViewNew: FC<LRVPetListViewNewProps> = () => null;
