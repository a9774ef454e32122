import { getComprehensiveExamDisableStatus } from '@/foundation/rules/plans';
import type { PetItem } from '@/store/home/types';
import type { VisitReason } from '@/store/scheduling/types';
import { COMPREHENSIVE_EXAM } from '../reasons/reasonTables';
import { preventiveCare } from '../reasons/visitTypes';

const vaccination = 1;
const exam = 2;
const routineVisit = 87;

export interface PreventiveReason extends VisitReason {
  /** Greyed: the pet's plan does not offer the exam now. */
  disabled?: boolean;
  /** A star points to the notice below the list. */
  highlight: boolean;
}

/** The preventive reasons that the pet can be booked for. */
export function preventiveReasons(reasons: VisitReason[], pet: PetItem | null): PreventiveReason[] {
  const hasPlan = Boolean(pet?.IsVWP);
  const isExamOff = !pet || getComprehensiveExamDisableStatus(pet);

  const isOffered = ({ TypeKey, ApptTypeId }: VisitReason) => {
    const key = Number(TypeKey);
    if (key === routineVisit) return ApptTypeId === preventiveCare && (!hasPlan || isExamOff);
    return key === vaccination || (key === exam && hasPlan);
  };

  return reasons.filter(isOffered).map((reason) => ({
    ...reason,
    ...(reason.Text === COMPREHENSIVE_EXAM && { disabled: isExamOff }),
    highlight: reason.AppointmentReasonId === exam,
  }));
}
