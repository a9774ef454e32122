import { useListedVisit } from '@/components/appointments/useListedVisit';
import { hospitalTime } from '@/foundation/rules/appointments';
import { clockText, formatDate } from '@/foundation/rules/dates';
import type { BookedVisit } from '@/store/booking/types';

/** A visit as it was booked, at the time where it stands by now: its hospital may have moved it. */
export function useBookedVisit(booked: BookedVisit): BookedVisit {
  const listed = useListedVisit(booked.cancelAppointment);
  const { SELECTED_SLOT: slot } = booked;
  const start = listed && hospitalTime(listed);
  const isMoved =
    start && formatDate(start, 'isoTime') !== formatDate(slot.AppointmentStartTimeUnix, 'isoTime');
  if (!isMoved) return booked;

  const AppointmentStartTimeUnix = start.getTime();
  const duration = slot.AppointmentEndTimeUnix - slot.AppointmentStartTimeUnix;
  const SELECTED_SLOT = {
    ...slot,
    AppointmentStartTimeUnix,
    AppointmentEndTimeUnix: AppointmentStartTimeUnix + duration,
    AppointmentDisplayTime: clockText(start),
    DoctorDisplayName: listed.doctorDisplayName,
  };
  return { ...booked, SELECTED_SLOT };
}
