import { select } from 'typed-redux-saga';
import { request } from '../../request';
import { schedule } from '../../scheduling/state';
import { loadDetails } from '../loadDetails';
import type { UpcomingAppointment } from '../types';

interface HeldAppointment {
  appointmentId: string;
  onSuccess?: () => void;
  onAppointmentFailed?: () => void;
}

/** Loads the details of a held appointment anew. */
export const initGetAppointment = request(
  'SCHEDULE_REDUCER/initGetAppointment',
  function* initGetAppointmentWorker(asked: HeldAppointment) {
    const { APPOINTMENTS } = yield* select(schedule);
    const isAsked = ({ AppointmentId }: UpcomingAppointment) =>
      AppointmentId === asked.appointmentId;
    const isLoaded = yield* loadDetails(APPOINTMENTS?.filter(isAsked) ?? []);
    (isLoaded ? asked.onSuccess : asked.onAppointmentFailed)?.();
  },
);
