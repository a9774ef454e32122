import { useState } from 'react';
import type { TimeSlotEntry } from '@/components/contracts';
import type { OnTimeSlot } from '@/components/hospitals/slotEntries';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { useAppDispatch } from '@/store';
import type { HospitalRecord, SelectedSlot } from '@/store/hospitals/types';
import { chooseTime as keepTime } from '@/store/scheduling/slice';
import { VeterinarianSheet } from './VeterinarianSheet';

/** A time for which the user has yet to choose one of several veterinarians. */
interface SharedTime {
  hospital: HospitalRecord;
  time: TimeSlotEntry;
}

/**
 * What a tap on a hospital's time does: the time is kept with its hospital and its day. When several
 * veterinarians offer that time, a sheet asks for one of them first.
 */
export function useTimeChoice(onChosen?: () => void) {
  const dispatch = useAppDispatch();
  const { sheet: sharedTime, openSheet, closeSheet } = useSheet<SharedTime>();
  const [confirmed, setConfirmed] = useState<{ slotTime: string; row: number }>();

  const choose = (hospital: HospitalRecord, slot: SelectedSlot) => {
    fireAnalyticEvent('client_appt_alt_hospital');
    if (!slot.AppointmentDisplayTime || !hospital.HospitalName) return;
    dispatch(keepTime({ hospital, slot }));
    onChosen?.();
  };

  const chooseTime: OnTimeSlot = (hospital, slot, time) => {
    if (slot) choose(hospital, slot);
    else if (time) openSheet({ hospital, time });
  };

  const veterinarianSheet = sharedTime && (
    <VeterinarianSheet
      time={sharedTime.time}
      confirmedRow={confirmed?.slotTime === sharedTime.time.slotTime ? confirmed.row : undefined}
      onConfirm={(slot, row) => {
        setConfirmed({ slotTime: sharedTime.time.slotTime, row });
        closeSheet();
        choose(sharedTime.hospital, slot);
      }}
      onClose={closeSheet}
    />
  );

  return { chooseTime, veterinarianSheet };
}
