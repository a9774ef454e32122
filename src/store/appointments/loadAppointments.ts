import { put, select } from 'typed-redux-saga';
import { getDoctorDisplayName } from '@/foundation/rules/appointments';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../api';
import { setAppointment, setUpcomingAppointments, updateAppointments } from '../scheduling/slice';
import type { RootState } from '../slices';
import { applicationID } from './applicationID';
import { splitComments } from './clientComments';
import { fetchDetails, isExotic } from './fetchDetails';
import type { AppointmentDetails, UpcomingAppointment } from './types';

/** Loads what is coming up: the list first, then the details of each appointment. Tells whether it came. */
export function* loadAppointments(clientId: string | undefined) {
  const { data } = yield* callApi<UpcomingAppointment[]>({
    url: API_URLS.GET_UPCOMEING_APPOINTMENTS,
    params: { clientId, applicationId: applicationID },
  });
  if (!Array.isArray(data)) {
    yield* put(setUpcomingAppointments({ Appointments: [] }));
    return false;
  }
  const { HOME_REDUCER, SCHEDULE_REDUCER } = yield* select((state: RootState) => state);
  const preferred = HOME_REDUCER.PreferredHospital?.HospitalId;
  const Appointments = data.map((appointment) => ({
    ...appointment,
    IsMeridorHospital: appointment.Hospital?.IsMeridorHospital,
    doctorDisplayName: getDoctorDisplayName(appointment),
    Hospital: appointment.Hospital && {
      ...appointment.Hospital,
      IsPreferred: appointment.Hospital.HospitalId === preferred,
    },
  }));
  const { isReschedule, AppointmentId } = SCHEDULE_REDUCER;
  const moved = Appointments.find((each) => isReschedule && each.AppointmentId === AppointmentId);
  if (moved) yield* put(setAppointment(moved));
  yield* put(setUpcomingAppointments({ Appointments }));

  const details = yield* fetchDetails(Appointments);
  if (details) yield* put(updateAppointments(details.map(detailFields)));
  return true;
}

function detailFields(details: AppointmentDetails) {
  return {
    AppointmentId: details.AppointmentId,
    ...splitComments(details.ClientComments),
    Comments: details.Comments,
    Email: details.Email,
    TeamMemberType: details.TeamMemberType,
    FurtherDescription: details.FurtherDescription,
    PatientSpeciesId: details.PatientSpeciesId,
    IsExoticPet: isExotic(details.PatientSpeciesId),
  };
}
