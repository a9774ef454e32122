import { all, call } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { callApi } from '../api';
import { applicationID } from './applicationID';
import type { AppointmentDetails, UpcomingAppointment } from './types';

/** Asks for the details of all appointments at once; none when one of the answers is missing. */
export function* fetchDetails(appointments: UpcomingAppointment[]) {
  const answers = yield* all(
    appointments.map(({ AppointmentId, Hospital }) =>
      call(callApi<AppointmentDetails>, {
        url: API_URLS.GET_APPOINTMEMT,
        params: { appointmentId: AppointmentId, hospitalId: Hospital?.HospitalId, applicationID },
      }),
    ),
  );
  const details = answers.flatMap(({ data }) => data ?? []);
  return details.length === appointments.length ? details : undefined;
}

/** Neither a dog nor a cat. */
export function isExotic(speciesId: number | string | null | undefined) {
  return !AppointmentTexts.NON_EXOTIC_SPECIES_ID.some((id) => id === Number(speciesId));
}
