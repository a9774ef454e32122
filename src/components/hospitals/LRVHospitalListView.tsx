import { memo, useEffect, useRef, type RefObject } from 'react';
import { IconAssets } from '@/components/assets';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import type { HospitalRecord } from '@/store/hospitals/types';
import { LRVHospitalCard } from './LRVHospitalCard';
import type { OnTimeSlot } from './slotEntries';

interface Handlers {
  onTimeSlotsClick: OnTimeSlot;
  /** Takes the hospital whose name was tapped, with its map link. */
  onClickMap?: (hospital: HospitalRecord, link: string) => void;
  /** Takes a hospital's next day with a free time, and the hospital's place in the list. */
  onClickDate?: (date: string, index: number) => void;
  onClickInfo?: () => void;
  /** Told just before the phone's dialler opens. */
  onCallMoreHospitalClick?: () => void;
  onSlotsToggle?: () => void;
}

interface LRVHospitalListViewProps extends Handlers {
  data?: HospitalRecord | HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
}

/** Hospitals with their free times. When one hospital's times arrive, its card alone is drawn anew. */
export function LRVHospitalListView({
  data = [],
  testId,
  isLoggedInUser,
  prefferredID,
  lastVisitedID,
  ...given
}: LRVHospitalListViewProps) {
  const handlers = useRef<Handlers>(given);
  useEffect(() => {
    handlers.current = given;
  });

  return [data]
    .flat()
    .map((hospital, index) => (
      <HospitalRow
        key={hospital.HospitalId}
        hospital={hospital}
        index={index}
        testID={`${testId}/locationitem/${index}`}
        isPreffered={hospital.HospitalId === prefferredID}
        isLastVisited={hospital.HospitalId === lastVisitedID}
        isLoggedInUser={isLoggedInUser}
        handlers={handlers}
      />
    ));
}

interface HospitalRowProps {
  hospital: HospitalRecord;
  index: number;
  testID: string;
  isPreffered: boolean;
  isLastVisited: boolean;
  isLoggedInUser?: boolean;
  /** The newest ones; a screen writes them anew each time it is drawn. */
  handlers: RefObject<Handlers>;
}

const HospitalRow = memo(function HospitalRow({ hospital, handlers, ...card }: HospitalRowProps) {
  return (
    <LRVHospitalCard
      {...card}
      hospital={hospital}
      distance={hospital.Distance}
      mapURL={hospital.GoogleMapUrl}
      locationName={hospital.HospitalName}
      locationAddress={getHospitalAddress({ Hospital: hospital })}
      phoneNumber={hospital.PhoneNumber}
      hospitalId={hospital.HospitalId}
      hospitalType={hospital.HospitalType}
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
    />
  );
});
