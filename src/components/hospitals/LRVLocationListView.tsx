import type { FC } from 'react';
import type { HospitalRecord } from '@/store/hospitals/types';

interface LRVLocationListViewProps {
  data: HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
  showNearest?: boolean;
  onClick: (hospital: HospitalRecord) => void;
}

/** Hospitals as cards. */
export const LRVLocationListView: FC<LRVLocationListViewProps> = () => null;
