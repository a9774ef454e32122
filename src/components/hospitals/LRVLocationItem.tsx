import type { FC, ReactNode } from 'react';
import type { AnalyticsTag } from '@/foundation/tables/tags';

interface LRVLocationItemProps {
  distance?: number | string;
  mapURL?: string | null;
  locationName?: string;
  locationAddress?: string;
  phoneNumber?: string;
  hospitalId: string | number;
  hospitalType?: string | number | null;
  isPreffered?: boolean;
  isLastVisited?: boolean;
  isLoggedInUser?: boolean;
  showNearest?: boolean;
  isCallDirectionArrocIconOff?: boolean;
  isLocationDetails?: boolean;
  isOnlineScheduling?: boolean;
  isBottomButton?: boolean;
  isDisabled?: boolean;
  isShowRedBorder?: boolean;
  onClick?: (hospitalId: string | number) => void;
  onMakeAnAppClick?: () => void;
  eventTagName?: AnalyticsTag;
  /** Draws the foot of the card. */
  showTimeSlots?: () => ReactNode;
  testID: string;
}

/** A hospital: call it, find it, make it the preferred one. */
export const LRVLocationItem: FC<LRVLocationItemProps> = () => null;
