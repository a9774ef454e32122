import type { TimeSlotEntry } from '@/components/contracts';
import type { HospitalRecord } from '@/store/hospitals/types';
import { SlotButton } from './SlotButton';
import { toSelectedSlot, type OnTimeSlot } from './slotEntries';
import { SlotRow } from './SlotRow';

interface TimeSlotsProps {
  /** "YYYY-MM-DD". */
  day: string;
  slotsData: TimeSlotEntry[];
  hospital: HospitalRecord;
  onSelect: OnTimeSlot;
}

/** A hospital's times of one day, whoever offers them. */
export const TimeSlots = ({ day, slotsData, hospital, onSelect }: TimeSlotsProps) => (
  <SlotRow
    day={day}
    data={slotsData}
    renderItem={({ item: entry, index }) => {
      const { slotTime, slotText, appointments } = entry;
      const [slot] = appointments;
      const isShared = appointments.length > 1;
      return (
        <SlotButton
          time={slotTime}
          kind={slotText}
          doctors={appointments.length}
          accessibilityLabel={`${slotTime} selected. ${appointments.length} veterinarians available. Appointment type: ${slotText}`}
          testID={`d-slot-${index}`}
          onPress={() =>
            isShared
              ? onSelect(hospital, undefined, entry)
              : onSelect(hospital, toSelectedSlot(slot, slot.Doctor))
          }
        />
      );
    }}
  />
);
