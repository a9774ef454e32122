/*
 * Keeps the bookings in state.appointments and answers requests to make, move, confirm, cancel and
 * list them. A request becomes a Booking through read, and a Booking becomes the app's format
 * through upcoming, which looks up the hospital for its record and time zone. Start times are
 * stored as text on the hospital's clock, so they have to pass through startOf before they are
 * compared with the present.
 */
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { MakeAppointmentRequest } from '@/store/booking/types';
import type { Booking } from '../data/appointments';
import { doctorsOf } from '../data/doctors';
import { parentReason, reasonDescription } from '../data/reasons';
import { instantOf, now, serverDate, write } from '../dates';
import { type Endpoints, forAnyone, origin, refuse, same, signedIn } from '../endpoint';
import { hospitalOf } from '../lookups';
import type { State } from '../state';

/** An appointment still counts as coming up while the visit lasts. */
const VISIT_HOURS = 4;

/** Booking, moving, confirming and cancelling; what is coming up. */
export function appointmentsApi(state: State): Endpoints {
  const find = (id: unknown) => state.appointments.find((each) => same(each.id, id));
  // Ends the request with 404 for an unknown id; handlers that report a missing booking in their
  // own reply use find instead.
  const found = (id: unknown) => find(id) ?? refuse(404, 'There is no such appointment.');
  const startOf = ({ start, hospitalId }: Booking) =>
    instantOf(start, hospitalOf(state, hospitalId).timeZone);
  // With four hours of grace, at 12:00 a visit that began at 8:30 is still listed and one from
  // 7:30 is not. The filter makes a new array, so sorting leaves the order in the state alone.
  const upcomingOf = (clientId: string) =>
    state.appointments
      .filter(
        (each) => each.clientId === clientId && startOf(each) > now() - VISIT_HOURS * 3_600_000,
      )
      .sort((a, b) => startOf(a) - startOf(b));
  // Compares the start texts, which works because a doctor belongs to one hospital's list and read
  // cuts the texts to the same length. A booking without a doctor takes nobody's time.
  const isTaken = ({ doctor, start }: Booking) =>
    doctor &&
    state.appointments.some((each) => each.doctor?.id === doctor.id && each.start === start);

  return {
    'POST AppointmentsApi/NewApppointment': async (c) => {
      // Counts bookings made, not bookings kept, so cancelling one doesn't free its number: after
      // two bookings the next is APT-4003, even if the first is gone. A refused booking uses up no
      // number, as the counter moves only after the push.
      const id = `APT-${4001 + state.bookingsMade}`;
      const booking = read(state, id, await c.req.json<MakeAppointmentRequest>());
      if (isTaken(booking)) return { ErrorMessage: 'Somebody else was faster.' };
      state.appointments.push(booking);
      state.bookingsMade += 1;
      return { NewAppointments: [upcoming(state, booking, origin(c))] };
    },

    'POST AppointmentsApi/ModifyApppointment': async (c) => {
      const wish = await c.req.json<MakeAppointmentRequest>();
      const moved = found(wish.Appointments[0].AppointmentId);
      const { clientId, isVirtual, visitStatus } = moved;
      // Overwrites the booking in place, so its id and its place in the list stay. What read can't
      // know from the request, or sets to its starting value, is put back by the last argument.
      // The status is not put back: a confirmed booking, 2, returns to 1.
      Object.assign(moved, read(state, moved.id, wish), { clientId, isVirtual, visitStatus });
      return { NewAppointments: [upcoming(state, moved, origin(c))] };
    },

    // Guests cancel from the confirmation of their booking.
    'POST AppointmentsApi/CancelApppointment': forAnyone(state, (c) => {
      const cancelled = find(c.req.query('appointmentID'));
      // With an unknown id, cancelled is undefined, the filter removes nothing and the reply
      // carries 404 as its ErrorCode.
      state.appointments = state.appointments.filter((each) => each !== cancelled);
      return { ErrorCode: cancelled ? 200 : 404 };
    }),

    'POST AppointmentsApi/ConfirmAppointment': async (c) => {
      const booking = find((await c.req.json<{ AppointmentID: string }>()).AppointmentID);
      if (booking) booking.status = 2;
      return { ResponseCode: booking ? 200 : 404 };
    },

    'GET AppointmentsApi/GetUpComingAppointments': signedIn(state, (c, { client }) =>
      upcomingOf(client.ClientID).map((booking) => upcoming(state, booking, origin(c))),
    ),

    'GET AppointmentsApi/GetAppointmentByID': (c) => {
      const booking = found(c.req.query('appointmentId'));
      return {
        AppointmentId: booking.id,
        ClientComments: booking.clientComments,
        TeamMemberFirstName: booking.doctor?.firstName ?? null,
        TeamMemberLastName: booking.doctor?.lastName ?? null,
        TeamMemberType: booking.doctor ? 'DR' : null,
        FurtherDescription: booking.furtherDescription,
        Comments: booking.comments,
        Email: booking.email,
        PatientSpeciesId: booking.speciesId,
      };
    },

    'GET Appointment/GetAppointmentByID': (c) => ({
      result: upcomingOf(c.req.query('clientID') ?? '').map((booking) => ({
        appointmentID: booking.id.toLowerCase(),
        appointmentTimeUTC: new Date(startOf(booking)).toISOString(),
      })),
    }),

    'GET AppointmentsApi/GetVirtualVisitJoinUrl': signedIn(state, (c) =>
      visitLink(found(c.req.query('appointmentId')), origin(c)),
    ),
  };
}

/** Reads a booking. Its texts count: its Unix times are wrong when the phone is in another time zone. */
function read(state: State, id: string, wish: MakeAppointmentRequest): Booking {
  const [appointment] = wish.Appointments;
  // Takes the id from the hospital's record, so the booking holds it as the record writes it.
  const hospitalId = hospitalOf(state, wish.HospitalId).record.HospitalId;
  // The reason may come as one object or as an array; wrapping and flattening handles both, and a
  // missing one gives undefined.
  const reason = [appointment.AppointmentReasonObject].flat()[0];
  // The start keeps 19 characters, date and time to the second, so an ending such as '-05:00' is
  // cut off: 09:30:00-05:00 is stored as 09:30:00. A new booking begins with status 1 and is
  // neither virtual nor confirmed.
  return {
    id,
    clientId: wish.ClientId,
    patientId: appointment.PatientId,
    patientName: appointment.PatientName ?? '',
    speciesId: Number(appointment.PatientSpeciesId),
    hospitalId,
    doctor: doctorsOf(hospitalId).find(({ id }) => same(id, appointment.TeamMemberId)),
    start: appointment.AppointmentStartTimeIso.slice(0, 19),
    typeId: Number(appointment.AppointmentTypeId),
    reasonId: Number(appointment.AppointmentReasonId),
    reasonText: reason?.Text,
    status: 1,
    isVirtual: false,
    isDropOff: appointment.IsDropOff ?? false,
    email: wish.ClientEmail,
    clientComments: appointment.ClientComments ?? '',
    furtherDescription: appointment.FurtherDescription ?? '',
    comments: appointment.Comments ?? '',
    visitStatus: 1,
  };
}

const visitLink = ({ id }: Booking, webRoot: string) => `${webRoot}/visit/${id}`;

/**
 * Gives the start as stored, on the hospital's clock, in the plain and formatted fields;
 * AppointmentTimeUtc alone is converted with the time zone. The link to join needs both a virtual
 * booking and a hospital with IsMeridorHospital, otherwise it is null.
 */
function upcoming(state: State, booking: Booking, webRoot: string): UpcomingAppointment {
  const { record, timeZone } = hospitalOf(state, booking.hospitalId);
  const { start, doctor } = booking;
  return {
    AppointmentId: booking.id,
    AppointmentTime: start,
    AppointmentTimeUtc: serverDate(instantOf(start, timeZone)),
    AppointmentStartTime: start,
    AppointmentDateFormatedString: write(start, 'dddd, MMMM D, YYYY'),
    AppointmentTimeFormatedString: write(start, 'h:mm A'),
    AppointmentStatusCode: booking.status,
    AppointmentReasonId: booking.reasonId,
    AppointmentTypeId: booking.typeId,
    AppointmentType: String(booking.typeId),
    ParentReason: parentReason(booking.typeId),
    ReasonDescription: reasonDescription(booking.reasonId, booking.reasonText),
    VisitModeID: booking.isVirtual ? 2 : 1,
    IsDropOff: booking.isDropOff,
    ClientLink: booking.isVirtual && record.IsMeridorHospital ? visitLink(booking, webRoot) : null,
    PatientName: booking.patientName,
    Patient: booking.patientId ? { PatientId: booking.patientId } : null,
    HospitalShortName: record.HospitalName,
    Hospital: record,
    SchedulerRole: doctor ? 'doctor' : null,
    DoctorFirstName: doctor?.firstName ?? null,
    DoctorLastName: doctor?.lastName ?? null,
  };
}
