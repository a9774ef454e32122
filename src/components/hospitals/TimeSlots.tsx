import { useRef, type RefObject } from 'react';
import type { View } from 'react-native';
import type { TimeSlotEntry } from '@/components/contracts';
import type { HospitalRecord } from '@/store/hospitals/types';
import { measureButton } from './measureButton';
import { SlotButton } from './SlotButton';
import { toSelectedSlot, type OnTimeSlot } from './slotEntries';
import { SlotRow } from './SlotRow';

interface TimeSlotsProps {
  /** "YYYY-MM-DD". */
  day: string;
  slotsData: TimeSlotEntry[];
  hospital: HospitalRecord;
  onSelect: OnTimeSlot;
  /** Buttons of times that several doctors share are measured against it. */
  containerRef?: RefObject<View | null>;
}

/** A hospital's times of one day, whoever offers them. */
export const TimeSlots = ({ day, slotsData, ...others }: TimeSlotsProps) => (
  <SlotRow
    day={day}
    data={slotsData}
    renderItem={({ item, index }) => <TimeSlot entry={item} index={index} {...others} />}
  />
);

interface TimeSlotProps extends Omit<TimeSlotsProps, 'day' | 'slotsData'> {
  entry: TimeSlotEntry;
  index: number;
}

function TimeSlot({ entry, index, hospital, onSelect, containerRef }: TimeSlotProps) {
  const button = useRef<View>(null);
  const { slotTime, slotText, appointments } = entry;

  const select = async () => {
    if (appointments.length === 1) {
      const [slot] = appointments;
      return onSelect(hospital, toSelectedSlot(slot, slot.Doctor));
    }
    const position = await measureButton(button.current, containerRef?.current);
    onSelect(hospital, undefined, entry, position);
  };

  return (
    <SlotButton
      ref={button}
      time={slotTime}
      kind={slotText}
      doctors={appointments.length}
      accessibilityLabel={`${slotTime} selected. ${appointments.length} veterinarians available. Appointment type: ${slotText}`}
      testID={`d-slot-${index}`}
      onPress={select}
    />
  );
}
