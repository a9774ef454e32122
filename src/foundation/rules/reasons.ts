import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import type { VisitReason, VisitTypeRecord } from '@/store/scheduling/types';
import type { RootState } from '@/store/slices';

const preventiveCare = 1;
const newPatient = 2;

/** The reason that needs papers, of which the booking reminds. */
export const TRAVEL_CERTIFICATE = 'Travel health cert';

/** The reasons in the order of a field, with those whose text begins with "Other" at the end. */
export function sortReasonsAlphabetically<Reason extends { Text?: string | null }>(
  reasons: readonly Reason[] | null | undefined,
  field: keyof Reason,
): Reason[] {
  const valueOf = (reason: Reason) => {
    const value = reason[field] ?? '';
    return typeof value === 'string' ? value.toUpperCase() : value;
  };
  const sorted = [...(reasons ?? [])]
    .filter((reason) => reason.Text)
    .sort((one, other) =>
      valueOf(one) < valueOf(other) ? -1 : valueOf(one) > valueOf(other) ? 1 : 0,
    );
  const isOther = (reason: Reason) => reason.Text?.startsWith('Other');
  return [...sorted.filter((reason) => !isOther(reason)), ...sorted.filter(isOther)];
}

/** The reasons of one appointment type, in the order in which they are offered. */
export function sortedData(reasons: VisitReason[], appointmentTypeId: number) {
  const offered = reasons.filter((reason) => reason.ApptTypeId === appointmentTypeId);
  const move = (text: string, place: number) => {
    const index = offered.findIndex((reason) => reason.Text === text);
    if (index < 0) return false;
    offered.splice(place, 0, ...offered.splice(index, 1));
    return true;
  };
  if (!move('Other traumatic injury', offered.length)) move('Vaccination needed', 2);
  return offered;
}

/** The kinds of visit that a pet is offered: a pet that has been here is no new patient, any other is. */
export function getVisitTypes(
  isSignedIn: boolean,
  schedule: { VISIT_TYPES?: VisitTypeRecord[] | null },
  pet: Pick<PetItem, 'LastVisit'> | null | undefined,
) {
  const excluded = isSignedIn && pet?.LastVisit ? newPatient : preventiveCare;
  return (schedule.VISIT_TYPES ?? []).filter((type) => type.Key !== excluded);
}

/** What the practice system calls a visit for this reason. */
export function getVetrixAppointmentType(
  app: Pick<RootState['APP_REDUCER'], 'VETRIX_VISIT_TYPES'>,
  reasonId: number,
) {
  const type = app.VETRIX_VISIT_TYPES.find(({ Reasons }) => Reasons.includes(reasonId));
  return type?.VisitType ?? '';
}

/** Why the pet comes, for reading. */
export function getAppointmentReasons(
  appointment: Pick<UpcomingAppointment, 'Reasons' | 'ParentReason' | 'ReasonDescription'>,
) {
  const { Reasons, ParentReason, ReasonDescription } = appointment;
  if (Reasons && Reasons.toLowerCase() !== ParentReason?.toLowerCase()) {
    return Reasons.replaceAll(',', ', ');
  }
  const text = ReasonDescription ?? '';
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** The single reasons in a text that joins them: "Vaccines, , Dental" names two. */
export const reasonNames = (text: string | null | undefined) =>
  (text ?? '')
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
