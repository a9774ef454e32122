import type { UpcomingAppointment } from '@/store/appointments/types';
import type { GuestBooking, MakeAppointmentRequest } from '@/store/booking/types';
import type { VisitReason } from '@/store/scheduling/types';
import { formatDate, readDate } from './dates';

const day = 24 * 60 * 60 * 1000;

const isRecent = (booking: GuestBooking) => {
  const created = readDate(booking.appointmentCreatedTime);
  return created !== undefined && Date.now() - created.getTime() < day;
};

/** The key under which a pet's visits of one type count as the same. */
export function duplicateKey(petName: string, visitType: string) {
  return `${petName}_${visitType}`.replaceAll(' ', '_').toLowerCase();
}

/** A guest's bookings of the last 24 hours with the new one, which replaces an earlier one for the same. */
export function getUpdatedDuplicateAppointmentList(
  key: string,
  request: MakeAppointmentRequest,
  bookings: GuestBooking[] | null | undefined,
): GuestBooking[] {
  if (!bookings) return [];
  const booking = {
    appointmentType: key,
    appointmentData: request,
    appointmentCreatedTime: formatDate(new Date(), 'isoTimeWithOffset'),
  };
  const recent = bookings.filter(isRecent);
  const index = recent.findIndex((entry) => entry.appointmentType === key);
  return index < 0
    ? [...recent, booking]
    : recent.map((entry, at) => (at === index ? booking : entry));
}

/** A guest has booked the same within 24 hours. */
export function validateDuplicateAppointment(
  key: string,
  bookings: GuestBooking[] | null | undefined,
) {
  return (bookings ?? []).some((entry) => entry.appointmentType === key && isRecent(entry));
}

/** A client's upcoming appointment for the same. */
export const findSameAppointment = (
  key: string,
  appointments: UpcomingAppointment[] | null | undefined,
) =>
  appointments?.find(
    ({ PatientName, ParentReason }) => duplicateKey(PatientName ?? '', ParentReason ?? '') === key,
  );

/** A client has an upcoming appointment for the same. */
export const validateLoggedInUserDuplicateAppointment = (
  ...question: Parameters<typeof findSameAppointment>
) => findSameAppointment(...question) !== undefined;

type Category = 'Preventive Care' | 'Illness' | 'Injury' | 'New Patient';

const categories: Record<string, Category> = {
  'Routine visit': 'Preventive Care',
  Vaccination: 'Preventive Care',
  'Comprehensive exam': 'Preventive Care',
  Illness: 'Illness',
  Injury: 'Injury',
};

/** Preventive reasons chosen together, and the one that they are booked as. */
const combinations: Record<string, string> = {
  'Comprehensive exam+Vaccination': 'Comprehensive exam',
  'Routine visit+Vaccination': 'Routine visit',
};

const searchOrder: Category[] = ['Injury', 'Illness', 'Preventive Care', 'New Patient'];

type ReasonRecord = Pick<VisitReason, 'Text' | 'ApptTypeId' | 'AppointmentReasonId'>;

interface DuplicateCheck {
  type: Category | 'new patient';
  mApptTypeId: string | number;
  mApptReasonId: string | number;
  /** The upcoming appointment that makes the new one a duplicate. */
  appt: UpcomingAppointment | null;
}

/** Looks among a client's upcoming appointments for one of the same pet and kind as the chosen reasons. */
export function loggedInUserDuplicateAppointment(
  reasons: ({ Text: string } | string)[],
  appointments: UpcomingAppointment[] | null | undefined,
  petName = '',
  constants: { COMP_EXAM: ReasonRecord[]; ROUTINE_VISIT: ReasonRecord },
): DuplicateCheck {
  const texts = reasons.map((reason) => (typeof reason === 'string' ? reason : reason.Text));
  const chosen = new Set(texts.map((text) => categories[text] ?? 'New Patient'));
  const ofPet = (appointments ?? []).filter((entry) => entry.PatientName === petName);
  const find = (list: UpcomingAppointment[], category: Category) =>
    list.find((entry) => entry.ParentReason?.toLowerCase() === category.toLowerCase());

  if (chosen.size === 1 && chosen.has('Preventive Care')) {
    const wanted = texts.length === 1 ? texts[0] : combinations[[...texts].sort().join('+')];
    const reason = [...constants.COMP_EXAM, constants.ROUTINE_VISIT].find(
      ({ Text }) => Text.toLowerCase() === wanted?.toLowerCase(),
    );
    const appt = find(ofPet, 'Preventive Care');
    if (reason && appt) {
      return {
        type: 'Preventive Care',
        mApptTypeId: reason.ApptTypeId ?? '',
        mApptReasonId: reason.AppointmentReasonId ?? '',
        appt: { ...appt },
      };
    }
  }

  const inHospital = ofPet.filter((entry) => entry.VisitModeID !== 2);
  for (const type of searchOrder.filter((category) => chosen.has(category))) {
    const appt = find(inHospital, type);
    if (appt) {
      return {
        type,
        mApptTypeId: appt.AppointmentType ?? '',
        mApptReasonId: appt.AppointmentReasonId ?? '',
        appt,
      };
    }
  }
  return { type: 'new patient', mApptTypeId: '2', mApptReasonId: '3', appt: null };
}
