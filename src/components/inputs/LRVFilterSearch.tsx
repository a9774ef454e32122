import type { FC } from 'react';

export interface FilterOption {
  id: string | number;
  label: string;
  info?: string | number;
}

interface LRVFilterSearchProps {
  data: FilterOption[];
  selected?: Pick<FilterOption, 'id'>[];
  onSelect: (option: FilterOption) => void;
  onTextChange: (text: string) => void;
  onFocus?: () => void;
  testID: string;
}

/** A search field over check boxes. */
export const LRVFilterSearch: FC<LRVFilterSearchProps> = () => null;
