import type { VisitSummary } from '../records/types';

/** A visit in a pet's history. */
export interface RecentVisit extends VisitSummary {
  /** Without zone. */
  VisitDateIso?: string;
  PatientLastName?: string;
}
