import type { FC } from 'react';
import type { SearchResult } from '@/components/inputs/LRVSearch';
import type { HospitalRecord } from '@/store/hospitals/types';

interface LocationSearchComponentProps {
  data?: SearchResult[];
  placeholder?: string;
  onTextChange: (text: string) => void;
  onSelect: (place: SearchResult | HospitalRecord) => void;
  onFocus?: () => void;
  PreferredHospital?: HospitalRecord;
  LastVistedHospital?: HospitalRecord;
  testID: string;
}

/** Searches for a place, with short ways to the hospitals one knows. */
export const LocationSearchComponent: FC<LocationSearchComponentProps> = () => null;
