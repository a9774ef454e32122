import { put, select } from 'typed-redux-saga';
import { duplicateKey, getUpdatedDuplicateAppointmentList } from '@/foundation/rules/duplicates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Answer, type Failure } from '../../api';
import { updateGuestUserCreatedAppointments } from '../../app/persistSlice';
import type { UpcomingAppointment } from '../../appointments/types';
import { request } from '../../request';
import { dropAppointment, setAppointment, setCancelAppoinment } from '../../scheduling/slice';
import type { RootState } from '../../slices';
import { bookingRequest, type Booking } from '../bookingRequest';
import { findBooked } from '../findBooked';

interface MakeAnAppointment extends Booking {
  /** An earlier try got no answer, which says nothing about what became of it. */
  mayBeBooked?: boolean;
  onAppointmentSuccess: () => void;
  /** The status is 200 when somebody else took the time meanwhile. */
  onAppointmentFailed: (failure: Failure) => void;
}

/** Books the visit that the wizard has put together, or moves the appointment that it was begun for. */
export const initMakeAnAppointment = request(
  'SCHEDULE_REDUCER/initMakeAnAppointment',
  function* initMakeAnAppointmentWorker({
    mayBeBooked,
    onAppointmentSuccess,
    onAppointmentFailed,
    ...booking
  }: MakeAnAppointment) {
    const { SCHEDULE_REDUCER: wizard, PERSIST_REDUCER: signIn } = booking;
    const species = yield* select((state: RootState) => state.ADDPET_REDUCER.SPECIES);
    const body = bookingRequest(booking, species);
    const earlier = mayBeBooked ? yield* findBooked(body) : undefined;
    const { data, failure }: Answer<{ NewAppointments?: UpcomingAppointment[] } | null> = earlier
      ? { data: { NewAppointments: [earlier] } }
      : yield* callApi({
          url: API_URLS[wizard.isReschedule ? 'MODIFYING_AN_APPOINTMENT' : 'MAKE_AN_APPOINTMENT'],
          data: body,
        });
    const booked = data?.NewAppointments;
    if (failure) return onAppointmentFailed(failure);
    if (!wizard.isReschedule && !Array.isArray(booked)) return onAppointmentFailed({ status: 200 });

    // From here on it is booked, whatever happens.
    onAppointmentSuccess();
    const id = wizard.isReschedule ? wizard.AppointmentId : booked?.[0]?.AppointmentId;
    yield* put(setCancelAppoinment(id ?? ''));
    if (!signIn.IS_AUTHORIZED) {
      const key = duplicateKey(wizard.ABOUT_PET.MORE.name, wizard.VISIT_TYPE.Text);
      const earlier = signIn.GUEST_USER_CREATED_APPOINTMENTS;
      const appointmentData = getUpdatedDuplicateAppointmentList(key, body, earlier);
      yield* put(updateGuestUserCreatedAppointments({ appointmentType: key, appointmentData }));
    }
    // Its old time must not stay where the new list can't be had.
    if (wizard.isReschedule) yield* put(dropAppointment(wizard.AppointmentId));
    else yield* put(setAppointment(booked?.[0] ?? {}));
  },
);
