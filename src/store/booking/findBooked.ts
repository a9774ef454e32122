import { formatDate, readDate } from '@/foundation/rules/dates';
import type { ApiArguments, Found } from '../api';
import { askForAppointments } from '../appointments/loadAppointments';
import type { BookingReply, MakeAppointmentRequest } from './types';

/** Looks in the client's list for the visit that a lost answer was about: booked, or moved to its new time. */
export function* findBooked({ data }: ApiArguments) {
  const { ClientId, HospitalId, Appointments } = data as MakeAppointmentRequest;
  const [{ AppointmentId, PatientId, AppointmentStartTimeIso }] = Appointments;
  const visits = yield* askForAppointments(ClientId);
  if (!visits) return 'unknown';
  const visit = visits.find(
    (each) =>
      (AppointmentId
        ? each.AppointmentId === AppointmentId
        : each.Patient?.PatientId === PatientId) &&
      each.Hospital?.HospitalId === HospitalId &&
      formatDate(readDate(each.AppointmentTime), 'isoTime') === AppointmentStartTimeIso,
  );
  const found: Found<BookingReply> = visit ? { data: { NewAppointments: [visit] } } : 'not done';
  return found;
}
