import { put } from 'typed-redux-saga';
import { formatDate, readUtcDate, utcClock } from '@/foundation/rules/dates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setNewAppointments } from '../../scheduling/slice';
import { REASONS_MARKER } from '../clientComments';
import { isExotic } from '../loadDetails';
import type { SvxAppointment } from '../types';

interface NewAppointments {
  clientId: string | undefined;
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** Loads the client's appointments as the check-in needs them. */
export const initSetNewAppointment = request(
  'SCHEDULE_REDUCER/initSetNewAppointment',
  function* initGetNewAppointmentsApisWorker({ clientId, onSuccess, onFailure }: NewAppointments) {
    const { data } = yield* callApi<{ result: SvxAppointment[] }>({
      url: API_URLS.GET_NEW_UPCOMEING_APPOINTMENTS,
      params: { clientId },
    });
    if (!Array.isArray(data?.result)) return onFailure?.();
    yield* put(setNewAppointments(data.result.map(forCheckIn)));
    onSuccess?.();
  },
);

function forCheckIn(appointment: SvxAppointment): SvxAppointment {
  const start = readUtcDate(appointment.appointmentTime);
  const [clientComments, reasons] = appointment.clientComments?.split(REASONS_MARKER) ?? [];
  return {
    ...appointment,
    isExoticPet: isExotic(appointment.pet?.species?.speciesID),
    appointmentStartTime: start && String(start.getTime()),
    appointmentDisplayTime: start && formatDate(utcClock(start), 'clock'),
    ...(reasons !== undefined && { clientComments, reasons }),
  };
}
