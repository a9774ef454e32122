import { getAppointmentReasons } from '@/foundation/rules/reasons';
import type { UpcomingAppointment } from '@/store/appointments/types';

const consultation = 'Exam/consultation';
const otherNames = [
  'ROUTINE VISIT',
  'EXAMINATION/CONSULTATION',
  'EXAM/CONSULTATION',
  'VWP ENROLLMENT',
];

/** Why the pet comes, with one name for all plain examinations. */
export function reasonLabel(appointment: UpcomingAppointment) {
  // The two practice systems number their reasons differently.
  const consultationId = appointment.IsMeridorHospital ? 201 : 87;
  if (
    appointment.ParentReason !== 'Preventive Care' &&
    appointment.AppointmentReasonId === consultationId
  ) {
    return consultation;
  }
  const text = getAppointmentReasons(appointment);
  return otherNames.includes(text.toUpperCase()) ? consultation : text;
}
