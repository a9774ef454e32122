import type { ReactNode } from 'react';
import { UpcomingVisit, type VisitControls } from '@/components/appointments/UpcomingVisit';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { findVaccineVisit } from '@/foundation/rules/appointments';

interface VaccineVisitProps extends VisitControls {
  /** While no such visit is booked. */
  otherwise?: ReactNode;
}

/** The upcoming visit at which the open pet can get its vaccines. */
export function VaccineVisit({ otherwise, ...controls }: VaccineVisitProps) {
  const visit = findVaccineVisit(usePetVisits());
  return visit ? <UpcomingVisit appointment={visit} {...controls} /> : otherwise;
}
