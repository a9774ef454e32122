import { all, call, put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { callApi } from '../api';
import { updateAppointments } from '../scheduling/slice';
import { applicationID } from './applicationID';
import { splitComments } from './clientComments';
import type { AppointmentDetails, UpcomingAppointment } from './types';

/** Completes held appointments, each as soon as its details come. Tells whether all came. */
export function* loadDetails(appointments: UpcomingAppointment[]) {
  const answers = yield* all(appointments.map((appointment) => call(complete, appointment)));
  return answers.every(Boolean);
}

function* complete({ AppointmentId, Hospital }: UpcomingAppointment) {
  const { data } = yield* callApi<AppointmentDetails>({
    url: API_URLS.GET_APPOINTMEMT,
    params: { appointmentId: AppointmentId, hospitalId: Hospital?.HospitalId, applicationID },
    // The visit may have been cancelled since. A page that lacks its details says so itself.
    isQuiet: true,
  });
  if (!data) return false;
  const { Comments, Email, TeamMemberType, FurtherDescription, PatientSpeciesId } = data;
  yield* put(
    updateAppointments([
      {
        AppointmentId,
        ...splitComments(data.ClientComments),
        Comments,
        Email,
        TeamMemberType,
        FurtherDescription,
        PatientSpeciesId,
        IsExoticPet: isExotic(PatientSpeciesId),
      },
    ]),
  );
  return true;
}

/** Neither a dog nor a cat. */
export function isExotic(speciesId: number | string | null | undefined) {
  return !AppointmentTexts.NON_EXOTIC_SPECIES_ID.some((id) => id === Number(speciesId));
}
