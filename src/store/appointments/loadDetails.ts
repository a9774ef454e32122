import { all, call, delay, fork, join, put, race } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { PATIENCE } from '@/platform/timeLimit';
import { callApi } from '../api';
import { updateAppointments, type AppointmentChange } from '../scheduling/slice';
import { applicationID } from './applicationID';
import { splitComments } from './clientComments';
import type { AppointmentDetails, UpcomingAppointment } from './types';

/** Milliseconds after which the details that have come are stored, though others are still on their way. */
const STORING_DELAY = 1000;

/**
 * Adds the details to the appointments in the store, and tells whether all came. Each change of the list draws
 * all its cards anew, so details are stored several at a time.
 */
export function* loadDetails(appointments: UpcomingAppointment[]) {
  const details: AppointmentChange[] = [];
  const requests = yield* fork(function* () {
    yield* all(appointments.map((each) => call(askForDetails, each, details)));
  });
  let stored = 0;
  while (requests.isRunning()) {
    yield* race([join(requests), delay(STORING_DELAY)]);
    yield* put(updateAppointments(details.slice(stored)));
    stored = details.length;
  }
  return stored === appointments.length;
}

/** Adds what the services tell of one appointment to the details that have come. */
function* askForDetails(
  { AppointmentId, Hospital }: UpcomingAppointment,
  details: AppointmentChange[],
) {
  const { data } = yield* callApi<AppointmentDetails>({
    url: API_URLS.GET_APPOINTMEMT,
    params: { appointmentId: AppointmentId, hospitalId: Hospital?.HospitalId, applicationID },
    // The visit may have been cancelled since. A page that lacks its details says so itself.
    isQuiet: true,
    // Whoever moves the visit waits for the whole answer.
    timeLimit: PATIENCE,
  });
  if (!data?.AppointmentId) return;
  const { Comments, Email, TeamMemberType, FurtherDescription, PatientSpeciesId } = data;
  details.push({
    AppointmentId,
    ...splitComments(data.ClientComments),
    Comments,
    Email,
    TeamMemberType,
    FurtherDescription,
    PatientSpeciesId,
    IsExoticPet: isExotic(PatientSpeciesId),
  });
}

/** Neither a dog nor a cat. */
export function isExotic(speciesId: number | string | null | undefined) {
  return !AppointmentTexts.NON_EXOTIC_SPECIES_ID.some((id) => id === Number(speciesId));
}
