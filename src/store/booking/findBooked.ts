import { formatDate, readDate } from '@/foundation/rules/dates';
import { askForAppointments } from '../appointments/loadAppointments';
import type { MakeAppointmentRequest } from './types';

/** The client's visit that a booking asks for, if it is there already. A guest has no list of visits. */
export function* findBooked({ ClientId, HospitalId, Appointments }: MakeAppointmentRequest) {
  const [{ PatientId, AppointmentStartTimeIso }] = Appointments;
  const visits = ClientId ? yield* askForAppointments(ClientId) : undefined;
  return visits?.find(
    ({ AppointmentTime, Hospital, Patient }) =>
      Hospital?.HospitalId === HospitalId &&
      Patient?.PatientId === PatientId &&
      formatDate(readDate(AppointmentTime), 'isoTime') === AppointmentStartTimeIso,
  );
}
