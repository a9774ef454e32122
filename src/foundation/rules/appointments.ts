import { IconAssets } from '@/components/assets';
import { MAX_RECORD_POPUP_INTERVAL_DAYS } from '@/foundation/tables/limits';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { AppointmentSlot } from '@/store/hospitals/types';
import type { CalendarAppointment } from '@/store/scheduling/types';
import { clockText, daysBetween, formatDate, readDate, readServerDate, readUtcDate } from './dates';

const minute = 60_000;
const confirmableStatuses = [1, 4, 13, 15];
const confirmed = 2;
const virtualVisit = 2;

/** How the visit takes place. */
export type VisitKind = 'Virtual' | 'Drop-off' | 'In-room';

export const visitKindIcons = {
  Virtual: IconAssets.virtual,
  'Drop-off': IconAssets.ic_dropoff_orange,
  'In-room': IconAssets.ic_inroom_orange,
};

type Visit = Pick<UpcomingAppointment, 'VisitModeID' | 'IsDropOff'>;

export function visitKind(appointment: Visit): VisitKind {
  if (appointment.VisitModeID === virtualVisit) return 'Virtual';
  return appointment.IsDropOff ? 'Drop-off' : 'In-room';
}

type StartingAppointment = Pick<UpcomingAppointment, 'AppointmentTimeUtc'>;

/** The visit starts within 7 days, or has started. */
export function shouldShowConfirmButton(appointment: StartingAppointment) {
  const start = readServerDate(appointment.AppointmentTimeUtc);
  return start !== undefined && start.getTime() - Date.now() <= 7 * 24 * 60 * minute;
}

type ConfirmableAppointment = StartingAppointment &
  Pick<UpcomingAppointment, 'IsMeridorHospital' | 'AppointmentStatusCode'>;

/** The client can confirm the visit now. */
export function canConfirm(appointment: ConfirmableAppointment) {
  return (
    Boolean(appointment.IsMeridorHospital) &&
    confirmableStatuses.includes(appointment.AppointmentStatusCode ?? 0) &&
    shouldShowConfirmButton(appointment)
  );
}

export function isConfirmed(
  appointment: Pick<UpcomingAppointment, 'IsMeridorHospital' | 'AppointmentStatusCode'>,
) {
  return Boolean(appointment.IsMeridorHospital) && appointment.AppointmentStatusCode === confirmed;
}

const vaccineVisits = ['Comprehensive Exam', 'Examination/Consultation', 'Vaccination/Deworming'];

/** The upcoming visit at which a pet can get its vaccines: an exam before a mere vaccination. */
export const findVaccineVisit = (appointments: UpcomingAppointment[]) =>
  vaccineVisits
    .map((reason) => appointments.find((visit) => visit.ReasonDescription === reason))
    .find(Boolean);

/**
 * When a virtual visit that starts at this time can be joined: its room is open from 15 minutes before the
 * start until 15 minutes after. Nothing for an unknown time.
 */
export function roomState(time: string | null | undefined): 'soon' | 'now' | 'over' | undefined {
  const start = readUtcDate(time);
  if (!start) return undefined;
  const startsIn = start.getTime() - Date.now();
  if (Math.abs(startsIn) <= 15 * minute) return 'now';
  return startsIn > 0 ? 'soon' : 'over';
}

export const checkAppointmentValidity = (time: string | null | undefined) =>
  roomState(time) === 'now';

/** Whether a card leads to the room of a virtual visit; nothing for other visits, and weeks before. */
export const joinState = (appointment: StartingAppointment & Visit) =>
  visitKind(appointment) === 'Virtual' && shouldShowConfirmButton(appointment)
    ? roomState(appointment.AppointmentTimeUtc)
    : undefined;

/** A card offers to confirm a visit until it is about to start: then the client joins, or is there. */
export const mayStillConfirm = (appointment: ConfirmableAppointment) =>
  canConfirm(appointment) && roomState(appointment.AppointmentTimeUtc) === 'soon';

const joinWords = { now: 'Join now', soon: 'Join soon', over: 'Call hospital' };

/** A word for what can be done about a visit, or was done; empty when there is nothing to say. */
export function visitStatus(appointment: ConfirmableAppointment & Visit, mayConfirm: boolean) {
  if (mayConfirm) return 'Confirm';
  if (isConfirmed(appointment)) return 'Confirmed';
  const join = joinState(appointment);
  return join ? joinWords[join] : '';
}

/** Why a visit has left the list of those that are coming up. */
export const goneText = (start: number | undefined) =>
  start !== undefined && start < Date.now() ? AppointmentTexts.PASSED : AppointmentTexts.GONE;

type DatedAppointment = Pick<
  UpcomingAppointment,
  'AppointmentTime' | 'AppointmentDateFormatedString' | 'AppointmentTimeFormatedString'
>;

/** When a visit starts by the hospital's clock, also where the services mark that time as UTC. */
export const hospitalTime = ({ AppointmentTime }: Pick<UpcomingAppointment, 'AppointmentTime'>) =>
  readDate(AppointmentTime?.replace(/Z$/i, ''));

/** The date and time of an appointment by the hospital's clock, as cards show them; empty when unknown. */
export function cardDate(appointment: DatedAppointment) {
  const time = hospitalTime(appointment);
  const date = time ?? readDate(appointment.AppointmentDateFormatedString);
  return {
    day: formatDate(date, 'dayOfMonth'),
    /** "MAR". */
    month: formatDate(date, 'shortMonth').toUpperCase(),
    year: formatDate(date, 'year'),
    /** "March 4, 2027", for reading aloud. */
    spoken: formatDate(date, 'longDay'),
    /** "Today" or "Mar 4". */
    short:
      date && daysBetween(new Date(), date) === 0 ? 'Today' : formatDate(date, 'shortDayOfYear'),
    /** "9 a.m." */
    time: clockText(appointment.AppointmentTimeFormatedString || (time ?? '')),
  };
}

/** The calendar entry of an upcoming appointment; none while its time is unknown. */
export function calendarRecord(
  appointment: StartingAppointment &
    Pick<UpcomingAppointment, 'PatientName' | 'AppointmentTimeFormatedString' | 'Hospital'>,
): CalendarAppointment | undefined {
  const startDate = readServerDate(appointment.AppointmentTimeUtc)?.getTime();
  if (startDate === undefined) return undefined;
  return {
    startDate,
    endDate: startDate + 30 * minute,
    petName: appointment.PatientName ?? '',
    AppointmentDisplayTime: appointment.AppointmentTimeFormatedString ?? '',
    HospitalName: appointment.Hospital?.HospitalName ?? '',
  };
}

/** The calendar entry of a slot that was just booked. */
export function slotCalendarRecord(
  slot: Omit<AppointmentSlot, 'IsStandard'>,
  petName: string,
  HospitalName: string,
): CalendarAppointment {
  const { AppointmentDisplayTime, HospitalTimezoneOffset: offset } = slot;
  return {
    startDate: convertLocalTimeToUTC(slot.AppointmentStartTimeUnix, offset),
    endDate: convertLocalTimeToUTC(slot.AppointmentEndTimeUnix, offset),
    petName,
    AppointmentDisplayTime,
    HospitalName,
  };
}

/** A slot's time is the hospital's clock read in the device's zone; this gives the true instant. */
export function convertLocalTimeToUTC(time: number | undefined, offset: string | undefined) {
  const zone = offset?.replace(/\s/g, '');
  if (!time || !zone) return time ?? 0;
  return readDate(formatDate(time, 'isoTime') + zone)?.getTime() ?? time;
}

const isDoctor = (type: string | null | undefined) => ['DR', 'CD', 'RD'].includes(type ?? '');

/** Whom the pet will see. With the flag, an appointment without a team member is the next free vet's. */
export function getDoctorName(
  teamMemberType: string | null | undefined,
  firstName: string | null | undefined,
  lastName: string | null | undefined,
  isNextVet?: boolean,
) {
  const nextVet = 'Next available vet';
  if (isDoctor(teamMemberType)) {
    if (firstName && lastName) return `Dr. ${firstName} ${lastName}`;
    return firstName || lastName ? '' : nextVet;
  }
  if (teamMemberType?.toLowerCase() === 'nr') return technician(firstName, lastName);
  return !teamMemberType && !firstName && !lastName && isNextVet ? nextVet : '';
}

export function getDoctorDisplayName(
  appointment: Pick<UpcomingAppointment, 'DoctorFirstName' | 'DoctorLastName' | 'SchedulerRole'>,
) {
  const { DoctorFirstName: first, DoctorLastName: last, SchedulerRole } = appointment;
  if (!first) return AppointmentTexts.LORVANE_VET_ROLE;
  const role = SchedulerRole?.toLowerCase();
  if (role === 'doctor') return fullName(AppointmentTexts.DOCTOR_PREFIX, first, last);
  return role === AppointmentTexts.VTECH_SUFFIX ? technician(first, last) : '';
}

export function getSchedulerRoleName(
  firstName: string | null | undefined,
  lastName: string | null | undefined,
  roleId: number,
) {
  if (!firstName || !lastName) return AppointmentTexts.LORVANE_VET_ROLE;
  return roleId === 1
    ? fullName(AppointmentTexts.DOCTOR_PREFIX, firstName, lastName)
    : technician(firstName, lastName);
}

function fullName(...names: (string | null | undefined)[]) {
  return names.filter(Boolean).join(' ');
}

function technician(firstName: string | null | undefined, lastName: string | null | undefined) {
  return `${fullName(firstName, lastName)}, ${AppointmentTexts.VTECH_SUFFIX}`;
}

/** The two dates lie so far apart that the records' notice may show again. */
export function getRecordPopupStatus(one: Date | string, other: Date | string) {
  const days = Math.abs(daysBetween(new Date(one), new Date(other)));
  return days >= MAX_RECORD_POPUP_INTERVAL_DAYS;
}

/** "Mar 4, 2027", in the pre-visit check-in. */
export function getQuestionnaireDateFormate(date: Date | string | null | undefined) {
  return formatDate(typeof date === 'string' ? readDate(date) : date, 'shortDay');
}
