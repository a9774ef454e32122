import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface ScheduleRow {
  itemType: string;
  itemValue?: string;
  icon?: ImageSourcePropType;
}

interface LRVScheduleListProps {
  list: ScheduleRow[];
  /** The `itemType` of the row to draw with a halo. */
  profileItem?: string;
  onItemPress: (row: ScheduleRow) => void;
}

/** The rows of the guest's pet form. */
export const LRVScheduleList: FC<LRVScheduleListProps> = () => null;
