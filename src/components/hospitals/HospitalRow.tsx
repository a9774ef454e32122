import { memo, useEffect, useRef, type RefObject } from 'react';
import { IconAssets } from '@/components/assets';
import type { HospitalRecord } from '@/store/hospitals/types';
import { cardOf } from './cardOf';
import { LRVHospitalCard } from './LRVHospitalCard';
import type { OnTimeSlot } from './slotEntries';

export interface HospitalHandlers {
  onTimeSlotsClick: OnTimeSlot;
  /** Takes the hospital whose name was tapped, with its map link. */
  onClickMap?: (hospital: HospitalRecord, link: string) => void;
  /** Takes a hospital's next day with a free time, and the hospital's place in the list. */
  onClickDate?: (date: string, index: number) => void;
  onClickInfo?: () => void;
  /** Told just before the phone's dialler opens. */
  onCallMoreHospitalClick?: () => void;
  onSlotsToggle?: () => void;
  /** Loads the times that could not be loaded. */
  onRetry?: () => void;
}

/** A screen writes its handlers anew each time it is drawn; the rows then find the newest here. */
export function useHospitalHandlers(given: HospitalHandlers) {
  const handlers = useRef(given);
  useEffect(() => {
    handlers.current = given;
  });
  return handlers;
}

interface HospitalRowProps {
  hospital: HospitalRecord;
  /** In miles, in place of the distance from the searched place. */
  distance?: number | null;
  index: number;
  testID: string;
  isPreffered: boolean;
  isLastVisited: boolean;
  isLoggedInUser?: boolean;
  handlers: RefObject<HospitalHandlers>;
}

/** One hospital of a list. When its times arrive, it alone is drawn anew. */
export const HospitalRow = memo(function HospitalRow({
  hospital,
  handlers,
  ...card
}: HospitalRowProps) {
  return (
    <LRVHospitalCard
      {...cardOf(hospital)}
      {...card}
      hospital={hospital}
      statusText={hospital.StatusText}
      statusImg={hospital.StatusImg && IconAssets[hospital.StatusImg]}
      timeSlots={hospital.TimeSlotsForHospital}
      nextAvailableDate={hospital.NextAvailableDate}
      isLoading={hospital.IsNextSlotAvailable}
      isSlotLoading={hospital.isSlotLoading}
      onTimeSlotsClick={(...slot) => handlers.current.onTimeSlotsClick(...slot)}
      onClick={(...day) => handlers.current.onClickDate?.(...day)}
      mapIconPress={(link) => handlers.current.onClickMap?.(hospital, link)}
      handleInfoPress={() => handlers.current.onClickInfo?.()}
      onCallMoreHospitalClick={() => handlers.current.onCallMoreHospitalClick?.()}
      onSlotsToggle={() => handlers.current.onSlotsToggle?.()}
      onRetry={() => handlers.current.onRetry?.()}
    />
  );
});
