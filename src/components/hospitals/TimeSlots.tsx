/*
 * Lays the entries of a day out as a row of buttons and compares each with the slot held in the
 * store. A press reports either a finished choice or an entry whose doctor is still to be picked.
 */
import type { TimeSlotEntry } from '@/components/contracts';
import { useAppSelector } from '@/store';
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
export function TimeSlots({ day, slotsData, hospital, onSelect }: TimeSlotsProps) {
  const chosen = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_SLOT);
  return (
    <SlotRow
      day={day}
      data={slotsData}
      renderItem={({ item: entry, index }) => {
        const { slotTime, slotText, appointments } = entry;
        const [slot] = appointments;
        // One appointment is passed on as a slot with its doctor. With three, the slot stays
        // undefined and the whole entry goes along instead.
        const isShared = appointments.length > 1;
        // The start time alone isn't enough, since a drop-off and an in-room entry can share it. A
        // match changes the spoken label, not the look.
        const isChosen = appointments.some(
          ({ AppointmentStartTimeUnix, IsDropOff, Doctor }) =>
            AppointmentStartTimeUnix === chosen.AppointmentStartTimeUnix &&
            IsDropOff === chosen.IsDropOff &&
            Doctor?.DoctorId === chosen.DoctorId,
        );
        return (
          <SlotButton
            time={slotTime}
            kind={slotText}
            doctors={appointments.length}
            accessibilityLabel={`${slotTime}${isChosen ? ' selected.' : ''} ${appointments.length} veterinarians available. Appointment type: ${slotText}`}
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
}
