import { hospitalTime } from '@/foundation/rules/appointments';
import { formatDate } from '@/foundation/rules/dates';
import type { ChangeRequest, Found } from '../api';
import { askForAppointments } from '../appointments/loadAppointments';
import type { UpcomingAppointment } from '../appointments/types';
import type { BookingReply, MakeAppointmentRequest } from './types';

/** Looks in the client's list for the visit that a lost answer was about: booked, or moved to its new time. */
export function* findBooked({ data }: ChangeRequest) {
  const asked = data as MakeAppointmentRequest;
  const visits = yield* askForAppointments(asked.ClientId);
  if (!visits) return 'unknown';
  const visit = visits.find((each) => isAsked(each, asked));
  const found: Found<BookingReply> = visit ? { data: { NewAppointments: [visit] } } : 'not done';
  return found;
}

/** A visit is the one that was asked for. */
export function isAsked(
  visit: UpcomingAppointment,
  { HospitalId, Appointments }: MakeAppointmentRequest,
) {
  const [{ AppointmentId, PatientId, AppointmentStartTimeIso }] = Appointments;
  return (
    (AppointmentId
      ? visit.AppointmentId === AppointmentId
      : visit.Patient?.PatientId === PatientId) &&
    visit.Hospital?.HospitalId === HospitalId &&
    formatDate(hospitalTime(visit), 'isoTime') === AppointmentStartTimeIso
  );
}
