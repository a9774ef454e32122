import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setAppointment, setAppointmentStatus } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import { applicationID } from '../applicationID';

const CONFIRMED = 2;

interface ConfirmAppointment {
  appointmentID: string;
  hospitalID: number | undefined;
  appointmentPatientID: string | undefined;
  appointmentStartTime: string | undefined;
  onSuccess: () => void;
  onFailed: () => void;
}

/** Tells the hospital that the client will come. */
export const initConfirmAppointment = request(
  'SCHEDULE_REDUCER/initConfirmAppointments',
  function* initConfirmAppointmentsApisWorker(confirm: ConfirmAppointment) {
    const { data } = yield* callApi<{ ResponseCode: number }>({
      url: API_URLS.CONFIRM_APPOINTMENT,
      data: {
        ApplicationID: applicationID,
        AppointmentID: confirm.appointmentID,
        AppointmentPatientID: confirm.appointmentPatientID,
        AppointmentStartTime: confirm.appointmentStartTime,
        CommunicationMethodID: 2,
        HospitalID: confirm.hospitalID,
        UpdateRequestType: 2,
        AppointmentStatusCode: CONFIRMED,
      },
    });
    if (data?.ResponseCode !== 200) return confirm.onFailed();

    const AppointmentId = confirm.appointmentID;
    yield* put(setAppointmentStatus({ AppointmentId, AppointmentStatusCode: CONFIRMED }));
    const { APPOINTMENTS, Appointment: open } = yield* select(schedule);
    const confirmed = APPOINTMENTS?.find((each) => each.AppointmentId === AppointmentId);
    // The client may have opened another one meanwhile.
    const isOther = open.AppointmentId && open.AppointmentId !== AppointmentId;
    if (confirmed && !isOther) yield* put(setAppointment(confirmed));
    confirm.onSuccess();
  },
);
