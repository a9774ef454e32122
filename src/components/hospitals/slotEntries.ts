import type { TimeSlotEntry } from '@/components/contracts';
import type {
  AppointmentSlot,
  DoctorSlots,
  HospitalRecord,
  SelectedSlot,
  SlotGroup,
} from '@/store/hospitals/types';

/** Takes a tapped time: the chosen slot, or else the entry that several doctors share, to choose from. */
export type OnTimeSlot = (
  hospital: HospitalRecord,
  slot?: SelectedSlot,
  entry?: TimeSlotEntry,
) => void;

export const slotKind = (slot: Pick<AppointmentSlot, 'IsDropOff'>) =>
  slot.IsDropOff ? 'Drop-off' : 'In-room';

/** The times of a day, earliest first. A time for in-room and drop-off visits stands there twice. */
export function slotUpdate(groups: SlotGroup[] = []): TimeSlotEntry[] {
  return [...groups]
    .sort((one, other) => one.slotUnix - other.slotUnix)
    .flatMap(({ slotTime, slotUnix, appointments }) =>
      (['Drop-off', 'In-room'] as const).map((slotText) => ({
        slotTime,
        slotUnix,
        slotText,
        appointments: appointments.filter((slot) => slotKind(slot) === slotText),
      })),
    )
    .filter((entry) => entry.appointments.length > 0);
}

/** What a booking keeps of the chosen time. Without a certain doctor the display name is empty. */
export function toSelectedSlot(
  slot: AppointmentSlot,
  doctor?: Omit<DoctorSlots, 'AppointmentSlots'>,
): SelectedSlot {
  return {
    AppointmentStartTimeUnix: slot.AppointmentStartTimeUnix,
    AppointmentEndTimeUnix: slot.AppointmentEndTimeUnix,
    AppointmentDisplayTime: slot.AppointmentDisplayTime,
    HospitalTimezoneOffset: slot.HospitalTimezoneOffset,
    HospitalTimezoneInfoId: slot.HospitalTimezoneInfoId,
    SchedulerShiftId: slot.SchedulerShiftId,
    IsDropOff: slot.IsDropOff,
    IsStandard: slot.IsStandard,
    DoctorId: doctor?.DoctorId ?? '',
    DoctorDisplayName: doctor ? doctor.DoctorDisplayName : '',
    DoctorFirstName: doctor?.DoctorFirstName,
    DoctorLastName: doctor?.DoctorLastName,
    DoctorImageUrl: doctor?.ImageUrl,
  };
}
