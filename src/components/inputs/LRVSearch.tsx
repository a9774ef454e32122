import type { FC } from 'react';

export interface SearchResult {
  id: string | number;
  name: string;
}

interface LRVSearchProps {
  placeholder?: string;
  resultData?: SearchResult[];
  onSearch: (text: string) => void;
  onSelect: (result: SearchResult) => void;
  searchType?: 'default' | 'get_nearest_hospitals' | 'google_auto_complete';
  testID: string;
  bg?: string;
  /** Ends the list with a card that asks for the location service. */
  isLocationEnabled?: boolean;
  loading?: boolean;
  onFocused?: () => void;
  autoFocus?: boolean;
  showBack?: boolean;
  onPressBack?: () => void;
}

/** A search field for places, with its results. */
export const LRVSearch: FC<LRVSearchProps> = () => null;
