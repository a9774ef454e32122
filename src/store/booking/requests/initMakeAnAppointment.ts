import { put, select } from 'typed-redux-saga';
import { handleCalendarEvents } from '@/foundation/device/calendar';
import { calendarRecord, slotCalendarRecord } from '@/foundation/rules/appointments';
import { duplicateKey, getUpdatedDuplicateAppointmentList } from '@/foundation/rules/duplicates';
import { API_URLS } from '@/foundation/tables/endpoints';
import { change, isDeclined, isUnsure, type ChangeRequest, type Failure } from '../../api';
import { kindOf, triesOf } from '../../api/openChanges';
import { updateGuestUserCreatedAppointments } from '../../app/persistSlice';
import { request } from '../../request';
import { dropAppointment } from '../../scheduling/slice';
import {
  chosenVisit,
  schedule,
  type ChosenVisit,
  type ScheduleState,
} from '../../scheduling/state';
import { bookingRequest, type Booking } from '../bookingRequest';
import { findBooked } from '../findBooked';
import { knownSpecies } from '../knownSpecies';
import type { BookedVisit, BookingReply, MakeAppointmentRequest } from '../types';
import { whyGone } from '../whyGone';

interface MakeAnAppointment extends Booking {
  /** Gets the visit as it is booked: an earlier try may have booked another time. */
  onAppointmentSuccess: (visit: BookedVisit) => void;
  /**
   * The status is 200 when somebody else took the time meanwhile, and null when nobody can tell whether
   * the visit is booked, as it was asked for then.
   */
  onAppointmentFailed: (failure: Failure, asked: ChosenVisit) => void;
  /** The visit that was to be moved is no longer to come; gets the words for it. */
  onVisitGone: (words: string) => void;
}

/** Books the visit that the wizard has put together, or moves the appointment that it was begun for. */
export const initMakeAnAppointment = request(
  'SCHEDULE_REDUCER/initMakeAnAppointment',
  function* initMakeAnAppointmentWorker({
    onAppointmentSuccess,
    onAppointmentFailed,
    onVisitGone,
    ...booking
  }: MakeAnAppointment) {
    const { SCHEDULE_REDUCER: wizard, PERSIST_REDUCER: signIn } = booking;
    const isMoved = wizard.isReschedule;
    const body = bookingRequest(booking, yield* knownSpecies());
    const url = API_URLS[isMoved ? 'MODIFYING_AN_APPOINTMENT' : 'MAKE_AN_APPOINTMENT'];
    const [visit] = body.Appointments;
    const subject = visit.AppointmentId || visit.PatientId || visit.PatientName;
    const earlier = (yield* select(triesOf, kindOf(url, subject))).map(bodyOf);
    /** Nobody can tell a guest whether he was booked when he asked for this time before. */
    const isRepeated = !body.ClientId && earlier.some((sent) => isAtOnce(sent, body));

    function* find(sent: ChangeRequest) {
      if (!isMoved) return yield* findBooked(sent);
      // What the client has written since an earlier try goes out with this one.
      if (bodyOf(sent).Appointments[0].ClientComments !== visit.ClientComments) return 'not done';
      // A visit can be moved on from where an earlier try has put it.
      return yield* findBooked({ ...sent, data: body });
    }
    // A visit that only gets another vet stands at the asked time already: to find it there proves nothing.
    const { startDate } = slotCalendarRecord(wizard.SELECTED_SLOT, '', '');
    const isInPlace = isMoved && wizard.CalendarAppoinmentData?.startDate === startDate;
    const { data, failure, sent } = yield* change<BookingReply>(
      { url, data: body, wish: chosenVisit(wizard), isQuiet: true },
      {
        of: subject,
        isOnce: !isMoved,
        // A guest has no list of visits.
        find: body.ClientId && !isInPlace ? find : undefined,
        isDone: isMoved ? isMoveMade : isBooked,
        // Else no visit of a guest's own can stand in the way.
        finalAnswer: body.ClientId || isRepeated ? undefined : 'no',
      },
    );
    const asked = sent.wish as ChosenVisit;
    if (failure) {
      const gone = isMoved && !isUnsure(failure) && (yield* whyGone(wizard, body.ClientId));
      if (gone) return onVisitGone(gone);
      // Why this try has failed says nothing about the one before. Of a plain no, `change` has seen to that.
      const isOpen = isRepeated && !isDeclined(failure);
      return onAppointmentFailed(isOpen ? { status: null } : failure, asked);
    }

    // From here on it is booked, whatever happens.
    if (isMoved) {
      const { MOVED_APPOINTMENT: Appointment, AppointmentId: cancelAppointment } = wizard;
      onAppointmentSuccess({ ...wizard, Appointment, cancelAppointment });
      yield* moveInCalendar(wizard);
      // The list must not go on showing the old time when it can't be loaded anew.
      return yield* put(dropAppointment(wizard.AppointmentId));
    }
    const booked = data ? data.NewAppointments?.[0] : undefined;
    const cancelAppointment = booked?.AppointmentId ?? '';
    onAppointmentSuccess({ ...asked, Appointment: booked ?? {}, cancelAppointment });
    if (signIn.IS_AUTHORIZED) return;
    const key = duplicateKey(asked.ABOUT_PET.MORE.name, asked.VISIT_TYPE.Text);
    const appointmentData = getUpdatedDuplicateAppointmentList(
      key,
      sent.data as MakeAppointmentRequest,
      signIn.GUEST_USER_CREATED_APPOINTMENTS,
    );
    yield* put(updateGuestUserCreatedAppointments({ appointmentType: key, appointmentData }));
  },
);

const bodyOf = ({ data }: ChangeRequest) => data as MakeAppointmentRequest;

/** At one hospital, and each visit begins before the other has ended. */
function isAtOnce(one: MakeAppointmentRequest, other: MakeAppointmentRequest) {
  const [[first], [second]] = [one.Appointments, other.Appointments];
  return (
    one.HospitalId === other.HospitalId &&
    first.AppointmentStartTimeUnix < second.AppointmentEndTimeUnix &&
    second.AppointmentStartTimeUnix < first.AppointmentEndTimeUnix
  );
}

const isBooked = (reply: BookingReply) => !!reply && Array.isArray(reply.NewAppointments);

/** The service answers a move that was made with anything but `false` or an error message. */
const isMoveMade = (reply: BookingReply) => reply !== false && !reply?.ErrorMessage;

/** Moves the visit in the phone's calendar, where it stands at the time that the list had last. */
function* moveInCalendar({ AppointmentId, CalendarAppoinmentData, ...wizard }: ScheduleState) {
  const { APPOINTMENTS } = yield* select(schedule);
  const held = APPOINTMENTS?.find((visit) => visit.AppointmentId === AppointmentId);
  const prevAppoinment = held ? calendarRecord(held) : CalendarAppoinmentData;
  if (!prevAppoinment) return;
  const { SELECTED_SLOT: slot, PetItem: pet, VISIT_HOSPITAL: hospital } = wizard;
  const currentAppoinment = slotCalendarRecord(slot, pet?.Name ?? '', hospital?.HospitalName ?? '');
  handleCalendarEvents({ action: 'reschedule', prevAppoinment, currentAppoinment });
}
