import { put } from 'typed-redux-saga';
import { duplicateKey, getUpdatedDuplicateAppointmentList } from '@/foundation/rules/duplicates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { change, type ApiArguments, type Failure } from '../../api';
import { updateGuestUserCreatedAppointments } from '../../app/persistSlice';
import type { UpcomingAppointment } from '../../appointments/types';
import { request } from '../../request';
import { dropAppointment, setAppointment, setCancelAppoinment } from '../../scheduling/slice';
import { bookingRequest, type Booking } from '../bookingRequest';
import { findBooked } from '../findBooked';
import { knownSpecies } from '../knownSpecies';
import type { BookingReply } from '../types';

interface MakeAnAppointment extends Booking {
  /** Gets the visit as the hospital has it: an earlier try may have asked for another time. */
  onAppointmentSuccess: (visit?: UpcomingAppointment) => void;
  /**
   * The status is 200 when somebody else took the time meanwhile, and null when nobody can tell whether
   * the visit is booked.
   */
  onAppointmentFailed: (failure: Failure) => void;
}

/** Books the visit that the wizard has put together, or moves the appointment that it was begun for. */
export const initMakeAnAppointment = request(
  'SCHEDULE_REDUCER/initMakeAnAppointment',
  function* initMakeAnAppointmentWorker({
    onAppointmentSuccess,
    onAppointmentFailed,
    ...booking
  }: MakeAnAppointment) {
    const { SCHEDULE_REDUCER: wizard, PERSIST_REDUCER: signIn } = booking;
    const body = bookingRequest(booking, yield* knownSpecies());
    const [{ AppointmentId, PatientId, PatientName }] = body.Appointments;
    // A visit can be moved on from where an earlier try has put it.
    const find = (sent: ApiArguments) =>
      findBooked(wizard.isReschedule ? { ...sent, data: body } : sent);
    const { data, failure } = yield* change<BookingReply>(
      {
        url: API_URLS[wizard.isReschedule ? 'MODIFYING_AN_APPOINTMENT' : 'MAKE_AN_APPOINTMENT'],
        data: body,
        isQuiet: true,
      },
      {
        of: AppointmentId || PatientId || PatientName,
        // A guest has no list of visits.
        find: body.ClientId ? find : undefined,
        isDone: (reply) => wizard.isReschedule || Array.isArray(reply?.NewAppointments),
      },
    );
    if (failure) return onAppointmentFailed(failure);

    // From here on it is booked, whatever happens.
    const booked = data?.NewAppointments?.[0];
    onAppointmentSuccess(booked);
    const id = wizard.isReschedule ? wizard.AppointmentId : booked?.AppointmentId;
    yield* put(setCancelAppoinment(id ?? ''));
    if (!signIn.IS_AUTHORIZED) {
      const key = duplicateKey(wizard.ABOUT_PET.MORE.name, wizard.VISIT_TYPE.Text);
      const earlier = signIn.GUEST_USER_CREATED_APPOINTMENTS;
      const appointmentData = getUpdatedDuplicateAppointmentList(key, body, earlier);
      yield* put(updateGuestUserCreatedAppointments({ appointmentType: key, appointmentData }));
    }
    // Its old time must not stay where the new list can't be had.
    if (wizard.isReschedule) yield* put(dropAppointment(wizard.AppointmentId));
    else yield* put(setAppointment(booked ?? {}));
  },
);
