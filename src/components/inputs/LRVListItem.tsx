import type { FC } from 'react';

interface LRVListItemProps {
  text: string;
  /** The visit type's `Key`; it chooses the picture. */
  uniqueID: number;
  onClick: () => void;
  /** Nothing while no type is chosen. */
  isSelected?: boolean;
  onBlur?: () => void;
  testID?: string;
}

/** One reason for a visit, as a row. */
export const LRVListItem: FC<LRVListItemProps> = () => null;
