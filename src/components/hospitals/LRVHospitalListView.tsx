import type { FC, RefObject } from 'react';
import type { View } from 'react-native';
import type { SlotButtonPosition, TimeSlotEntry } from '@/components/contracts';
import type { HospitalRecord, SelectedSlot } from '@/store/hospitals/types';

interface LRVHospitalListViewProps {
  data?: HospitalRecord | HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
  containerRef?: RefObject<View | null>;
  /** One of both: the chosen slot, or an entry that several doctors share with its button's place. */
  onTimeSlotsClick: (
    hospital: HospitalRecord,
    slot?: SelectedSlot,
    entry?: TimeSlotEntry,
    position?: SlotButtonPosition,
  ) => void;
  onClickMap?: (hospital: HospitalRecord, link: string) => void;
  onClickDate?: (date: string, index: number) => void;
  onClickInfo?: () => void;
  onCallMoreHospitalClick?: () => void;
  onSlotsToggle?: () => void;
}

/** Hospitals with their free times. */
export const LRVHospitalListView: FC<LRVHospitalListViewProps> = () => null;
