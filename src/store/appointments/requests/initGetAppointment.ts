import { put, select } from 'typed-redux-saga';
import { request } from '../../request';
import { setClientCommentsInAppointment } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import { fetchDetails, isExotic } from '../fetchDetails';

/** Loads the details of the held appointments anew. */
export const initGetAppointment = request(
  'SCHEDULE_REDUCER/initGetAppointment',
  function* initGetAppointmentWorker() {
    const { APPOINTMENTS } = yield* select(schedule);
    for (const details of (yield* fetchDetails(APPOINTMENTS ?? [])) ?? []) {
      const held = APPOINTMENTS?.find((each) => each.AppointmentId === details.AppointmentId);
      yield* put(
        setClientCommentsInAppointment({
          appointmentId: details.AppointmentId,
          clientComments: details.ClientComments,
          furtherDescription: details.FurtherDescription,
          teamMemberType: details.TeamMemberType,
          email: details.Email,
          isMeridorHospital: held?.Hospital?.IsMeridorHospital,
          patientSpeciesId: details.PatientSpeciesId,
          isExoticPet: isExotic(details.PatientSpeciesId),
        }),
      );
    }
  },
);
