import { clockText, readDate, readServerDate } from '@/foundation/rules/dates';
import type { UpcomingAppointment } from '../appointments/types';
import type { BookingState } from '../scheduling/state';

/**
 * A booking as the hospital has it. That is what was sent, unless an earlier try had come through, which
 * may have asked for another time or place.
 */
export function asBooked<Sent extends BookingState>(sent: Sent, visit?: UpcomingAppointment): Sent {
  const { SELECTED_SLOT: slot } = sent;
  const start = readDate(visit?.AppointmentTime)?.getTime();
  if (!visit || !start || start === slot.AppointmentStartTimeUnix) return sent;
  const length = slot.AppointmentEndTimeUnix - slot.AppointmentStartTimeUnix;
  return {
    ...sent,
    VISIT_HOSPITAL: visit.Hospital ?? sent.VISIT_HOSPITAL,
    SELECTED_SLOT: {
      ...slot,
      AppointmentStartTimeUnix: start,
      AppointmentEndTimeUnix: start + length,
      AppointmentDisplayTime: clockText(new Date(start)),
      HospitalTimezoneOffset: offsetOf(visit) ?? slot.HospitalTimezoneOffset,
      IsDropOff: visit.IsDropOff ?? false,
      DoctorDisplayName: visit.DoctorLastName ? `Dr. ${visit.DoctorLastName}` : null,
      DoctorFirstName: visit.DoctorFirstName,
      DoctorLastName: visit.DoctorLastName,
      DoctorImageUrl: undefined,
    },
  };
}

/** "-08:00": how far the hospital's clock is from UTC at that time. */
function offsetOf({ AppointmentTime, AppointmentTimeUtc }: UpcomingAppointment) {
  const clock = readDate(`${AppointmentTime}Z`)?.getTime();
  const instant = readServerDate(AppointmentTimeUtc)?.getTime();
  if (clock === undefined || instant === undefined) return undefined;
  const minutes = Math.round((clock - instant) / 60_000);
  const two = (value: number) => String(Math.trunc(Math.abs(value))).padStart(2, '0');
  return `${minutes < 0 ? '-' : '+'}${two(minutes / 60)}:${two(minutes % 60)}`;
}
