import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { PATIENCE } from '@/platform/timeLimit';
import { change } from '../../api';
import { request } from '../../request';
import { setAppointment, setAppointmentStatus } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import type { RootState } from '../../slices';
import { applicationID } from '../applicationID';
import { findChange, type AsShown } from '../findChange';
import { askForAppointments } from '../loadAppointments';

const CONFIRMED = 2;

interface ConfirmAppointment extends AsShown {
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
    const { appointmentID: AppointmentId, shown } = confirm;
    const changed = yield* findChange(shown, { isChange: true, timeLimit: PATIENCE });
    if (changed) return confirm.onChanged?.(changed.now);
    const { failure } = yield* change<{ ResponseCode: number }>(
      {
        url: API_URLS.CONFIRM_APPOINTMENT,
        data: {
          ApplicationID: applicationID,
          AppointmentID: AppointmentId,
          AppointmentPatientID: confirm.appointmentPatientID,
          AppointmentStartTime: confirm.appointmentStartTime,
          CommunicationMethodID: 2,
          HospitalID: confirm.hospitalID,
          UpdateRequestType: 2,
          AppointmentStatusCode: CONFIRMED,
        },
      },
      {
        of: AppointmentId,
        find: () => findConfirmed(AppointmentId),
        isDone: (reply) => reply?.ResponseCode === 200,
      },
    );
    if (failure) return confirm.onFailed();

    yield* put(setAppointmentStatus({ AppointmentId, AppointmentStatusCode: CONFIRMED }));
    const { APPOINTMENTS, Appointment: open } = yield* select(schedule);
    const confirmed = APPOINTMENTS?.find((each) => each.AppointmentId === AppointmentId);
    // The client may have opened another visit meanwhile.
    const isOther = open.AppointmentId && open.AppointmentId !== AppointmentId;
    if (confirmed && !isOther) yield* put(setAppointment(confirmed));
    confirm.onSuccess();
  },
);

function* findConfirmed(id: string) {
  const { USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
  const visits = yield* askForAppointments(USER_INFO?.ClientGuid);
  if (!visits) return 'unknown';
  const visit = visits.find(({ AppointmentId }) => AppointmentId === id);
  const isConfirmed = visit?.AppointmentStatusCode === CONFIRMED;
  return isConfirmed ? { data: { ResponseCode: 200 } } : 'not done';
}
