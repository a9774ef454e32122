import { put, select } from 'typed-redux-saga';
import { getDoctorDisplayName } from '@/foundation/rules/appointments';
import { isSameHospital } from '@/foundation/rules/hospitals';
import { API_URLS } from '@/foundation/tables/endpoints';
import type { ApiArguments } from '../api';
import { askForList } from '../api/askForList';
import { noteLoaded } from '../loaded';
import { setUpcomingAppointments } from '../scheduling/slice';
import type { RootState } from '../slices';
import { applicationID } from './applicationID';
import { followInCalendar } from './followInCalendar';
import { loadDetails } from './loadDetails';
import type { UpcomingAppointment } from './types';

/**
 * Loads what is coming up: the list first, then the details of each appointment, or only of those that are new
 * or were moved. Tells whether the list came; otherwise what is known stays.
 */
export function* loadAppointments(clientId: string | undefined, details: 'all' | 'new') {
  const data = yield* askForAppointments(clientId);
  if (!data) return false;
  const shown = yield* keepAppointments(data);
  const isNew = ({ Reasons }: UpcomingAppointment) => Reasons === undefined;
  yield* loadDetails(details === 'all' ? shown : shown.filter(isNew));
  return true;
}

/** Neither moved to another time nor to another hospital. */
export const isSameVisit = (one: UpcomingAppointment, other: UpcomingAppointment) =>
  one.AppointmentTimeUtc === other.AppointmentTimeUtc &&
  one.Hospital?.HospitalId === other.Hospital?.HospitalId;

/** Shows the services' list at once. Visits that were not moved keep the details that were known before. */
export function* keepAppointments(data: UpcomingAppointment[]) {
  noteLoaded('visits');
  const { HOME_REDUCER, SCHEDULE_REDUCER, OPEN_CHANGES } = yield* select(
    (state: RootState) => state,
  );
  const { APPOINTMENTS: held } = SCHEDULE_REDUCER;
  const preferred = HOME_REDUCER.PreferredHospital?.HospitalId;
  const Appointments = data.map((appointment) => ({
    ...held?.find(
      (each) => each.AppointmentId === appointment.AppointmentId && isSameVisit(each, appointment),
    ),
    ...appointment,
    PatientName: appointment.PatientName ?? '',
    IsMeridorHospital: appointment.Hospital?.IsMeridorHospital,
    doctorDisplayName: getDoctorDisplayName(appointment),
    Hospital: appointment.Hospital && {
      ...appointment.Hospital,
      IsPreferred: isSameHospital(appointment.Hospital.HospitalId, preferred),
    },
  }));
  yield* put(setUpcomingAppointments({ Appointments }));
  followInCalendar(held ?? [], data, OPEN_CHANGES.tries);
  return Appointments;
}

/** The services' list; nothing when it can't be had. */
export function* askForAppointments(clientId: string | undefined, how?: Partial<ApiArguments>) {
  const { data } = yield* askForList<UpcomingAppointment>({
    ...how,
    url: API_URLS.GET_UPCOMEING_APPOINTMENTS,
    params: { clientId, applicationId: applicationID },
  });
  return Array.isArray(data) ? data : undefined;
}
