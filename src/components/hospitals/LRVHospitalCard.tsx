import type { FC, RefObject } from 'react';
import type { ImageSourcePropType, View } from 'react-native';
import type { SlotButtonPosition, TimeSlotEntry } from '@/components/contracts';
import type { DaySlots, HospitalRecord, SelectedSlot } from '@/store/hospitals/types';

interface LRVHospitalCardProps {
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
  hospital: HospitalRecord;
  timeSlots?: DaySlots[];
  nextAvailableDate?: string | null;
  /** The next day with a free time is not the chosen one. */
  isLoading?: boolean;
  isSlotLoading?: boolean;
  statusText?: string;
  statusImg?: ImageSourcePropType;
  index: number;
  containerRef?: RefObject<View | null>;
  /** One of both: the chosen slot, or an entry that several doctors share with its button's place. */
  onTimeSlotsClick: (
    hospital: HospitalRecord,
    slot?: SelectedSlot,
    entry?: TimeSlotEntry,
    position?: SlotButtonPosition,
  ) => void;
  onClick?: (date: string, index: number) => void;
  mapIconPress?: (link: string) => void;
  handleInfoPress?: () => void;
  onCallMoreHospitalClick?: () => void;
  onSlotsToggle?: () => void;
  testID: string;
}

/** A hospital with its free times. */
export const LRVHospitalCard: FC<LRVHospitalCardProps> = () => null;
