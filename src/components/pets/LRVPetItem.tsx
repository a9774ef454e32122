import type { FC, ReactNode } from 'react';

interface LRVPetItemProps {
  petKey?: string;
  label?: string;
  breed?: string;
  ProfileImageUrl?: string | null;
  onClick?: (petKey: string) => void;
  rightIcon?: 'clock' | 'checked';
  rightIconPress?: (petKey: string) => void;
  lastSeen?: string;
  secondaryData?: ReactNode;
  isShowBdayBadge?: boolean;
  isShowVWPBadge?: boolean;
  isShownAccessBadge?: boolean;
  grayscale?: boolean;
  isPetListFromHome?: boolean;
  isSchedulePet?: boolean;
  type?: 'records';
  count?: number;
  isSelected?: boolean;
  testID?: string;
}

/** A pet as a tile. */
export const LRVPetItem: FC<LRVPetItemProps> = () => null;
