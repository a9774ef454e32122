import { getPetTypeForPostApointments } from '@/foundation/rules/petKinds';
import { reasonNames, TRAVEL_CERTIFICATE } from '@/foundation/rules/reasons';
import { clientNotes } from '@/store/appointments/clientComments';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import type { SelectedReason, VisitReason, VisitTypeRecord } from '@/store/scheduling/types';

/** The practice system's number of a plain exam. The app's own lists of reasons may lack that number. */
const EXAM = 201;

interface Offered {
  REASONS_LIST: VisitReason[];
  VISIT_TYPES: VisitTypeRecord[];
}

interface BookedChoice {
  SELECTED_REASON: SelectedReason;
  VISIT_TYPE: VisitTypeRecord;
  /** The client is reminded of the health certificate for a journey. */
  HEALTH_CERTIFICATE_CHECKED: boolean;
}

/** Why a booked visit takes place, as the booking wizard would have it. */
export function bookedChoice(
  visit: UpcomingAppointment,
  pet: PetItem,
  { REASONS_LIST, VISIT_TYPES }: Offered,
): BookedChoice {
  const notes = clientNotes(visit);
  const names = reasonNames(visit.Reasons);
  const HEALTH_CERTIFICATE_CHECKED = names.includes(TRAVEL_CERTIFICATE);
  if (visit.AppointmentReasonId === EXAM) {
    const reasonsForVisit = [examReason(visit, pet)];
    return {
      SELECTED_REASON: { reasonsForVisit, notes },
      VISIT_TYPE: preventiveCare,
      HEALTH_CERTIFICATE_CHECKED,
    };
  }

  const booked =
    REASONS_LIST.find(
      ({ AppointmentReasonId }) => AppointmentReasonId === visit.AppointmentReasonId,
    ) ?? ownReason(visit);
  // However many reasons were chosen, the visit has the number of one. Their names are kept as they were
  // chosen, also where the list of reasons has other names by now.
  const reasonsForVisit = names.length > 0 ? names.map((Text) => ({ ...booked, Text })) : [booked];

  const typeId = booked.ApptTypeId;
  const type = VISIT_TYPES.find(({ AppointmentTypeId }) => AppointmentTypeId === typeId);
  return {
    SELECTED_REASON: { reasonsForVisit, notes },
    VISIT_TYPE: type ?? visitType(typeId, visit.ParentReason ?? ''),
    HEALTH_CERTIFICATE_CHECKED,
  };
}

const examReason = (visit: UpcomingAppointment, pet: PetItem): VisitReason => ({
  AppointmentReasonId: EXAM,
  TypeKey: EXAM,
  PetTypeKey: getPetTypeForPostApointments(pet, true),
  Text: 'Exam/consultation',
  Value: EXAM,
  Duration: 30,
  active: true,
  ApptTypeId: 1,
  Disabled: false,
  Description: visit.ReasonDescription,
});

/** The reason as the visit tells it: when it is no longer offered, or the list of reasons couldn't be had. */
const ownReason = (visit: UpcomingAppointment): VisitReason => ({
  AppointmentReasonId: visit.AppointmentReasonId ?? 0,
  TypeKey: visit.AppointmentReasonId,
  Text: visit.ReasonDescription ?? '',
  Value: visit.AppointmentReasonId,
  active: true,
  ApptTypeId: visit.AppointmentTypeId ?? 0,
});

const visitType = (id: number, Text: string): VisitTypeRecord => ({
  AppointmentTypeId: id,
  Key: id,
  Text,
  icon: 'icon-vaccinations',
  Description: '',
  ShowDescription: false,
  MultipleReasons: false,
  SchedulerReasons: null,
  active: true,
});

const preventiveCare = visitType(1, 'Preventive care');
