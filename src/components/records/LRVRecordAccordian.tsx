import type { ReactNode } from 'react';

export interface RecordYear<T> {
  year: string;
  isExpand?: boolean;
  transactions?: T[];
  Transactions?: T[];
}

interface LRVRecordAccordianProps<T> {
  loading?: boolean;
  recordItem?: RecordYear<T>;
  itemIndex?: number;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  isHideRightArrow?: boolean;
  renderItem: (record: T) => ReactNode;
  onArrowButtonClick?: (record: T) => void;
  isTouchableView?: boolean;
  onRecordItemPress?: (record: T) => void;
  viewAccessibilityLabel?: string;
  viewAccessibilityHint?: string;
  testID?: string;
}

/** The records of one year. */
export const LRVRecordAccordian: <T>(props: LRVRecordAccordianProps<T>) => ReactNode = () => null;
