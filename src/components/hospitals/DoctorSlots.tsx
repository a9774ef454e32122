/*
 * Turns a doctor's appointment slots into a row of buttons. A press joins the slot with its doctor
 * through toSelectedSlot and hands the result to onSelect along with the hospital.
 */
import type { DoctorSlots as DoctorWithSlots, HospitalRecord } from '@/store/hospitals/types';
import { SlotButton } from './SlotButton';
import { slotKind, toSelectedSlot, type OnTimeSlot } from './slotEntries';
import { SlotRow } from './SlotRow';

interface DoctorSlotsProps {
  doctor: DoctorWithSlots;
  /** The doctor's place in the day's list. */
  index: number;
  hospital: HospitalRecord;
  onSelect: OnTimeSlot;
}

/** One doctor's times of one day. */
export const DoctorSlots = ({ doctor, index: place, hospital, onSelect }: DoctorSlotsProps) => (
  <SlotRow
    data={doctor.AppointmentSlots}
    renderItem={({ item: slot, index }) => {
      // Only the shown and spoken time loses a leading zero: "09:30 a.m." becomes "9:30 a.m.",
      // "10:30 a.m." stays. The slot handed on keeps its own text.
      const time = slot.AppointmentDisplayTime.replace(/^0/, '');
      return (
        <SlotButton
          time={time}
          kind={slotKind(slot)}
          accessibilityLabel={`${time} ${slotKind(slot)} slot`}
          testID={`d-slot-${place}-${index}`}
          onPress={() => onSelect(hospital, toSelectedSlot(slot, doctor))}
        />
      );
    }}
  />
);
