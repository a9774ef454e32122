import type { UpcomingAppointment } from '@/store/appointments/types';
import type { SheetArea } from './careKinds';

/** What the reason of a visit for this care says. Vaccines and parasite control come with any exam. */
const reasons: Partial<Record<SheetArea, string>> = {
  ComprehensiveExams: 'Comprehensive Exam',
  PreventivecareCheckup: 'Examination/Consultation',
  Dental: 'Dental',
};

const preventiveReasons = ['Comprehensive', 'Examination', 'Vaccination'];

/** The pet's upcoming visit at which it gets this care. */
export function findCareVisit(area: SheetArea, visits: UpcomingAppointment[]) {
  const isFor = (reason: string) => (visit: UpcomingAppointment) =>
    visit.ReasonDescription?.includes(reason);

  const reason = reasons[area];
  if (reason) return visits.find(isFor(reason));
  if (!visits.some(({ ParentReason }) => ParentReason?.includes('Preventive Care'))) {
    return undefined;
  }
  // A preventive visit that doesn't say what it is for counts, too.
  return visits.find(isFor(preventiveReasons.find((each) => visits.some(isFor(each))) ?? ''));
}
