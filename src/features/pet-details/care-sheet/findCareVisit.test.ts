/*
 * Checks which of a pet's visits findCareVisit picks for each kind of care, with one table row per
 * case.
 */
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { SheetArea } from './careKinds';
import { findCareVisit } from './findCareVisit';

/**
 * Fills only the two fields that the search reads; the cast stands in for the rest.
 */
const visit = (ParentReason: string, ReasonDescription?: string) =>
  ({ ParentReason, ReasonDescription }) as UpcomingAppointment;

const dental = visit('Preventive Care', 'Dental Cleaning');
const vaccination = visit('Preventive Care', 'Vaccination/Deworming');
const exam = visit('Illness', 'Comprehensive Exam');
/**
 * Its ParentReason lets the preventive search go on, but without a description it can't be the
 * result itself.
 */
const unnamed = visit('Preventive Care');

test.each<[SheetArea, UpcomingAppointment[], UpcomingAppointment | undefined]>([
  ['ComprehensiveExams', [vaccination, exam], exam],
  ['PreventivecareCheckup', [vaccination, exam], undefined],
  ['Dental', [exam, dental], dental],
  ['Vaccinations', [vaccination], vaccination],
  // An exam comes before a mere vaccination.
  ['Vaccinations', [vaccination, exam], exam],
  ['Vaccinations', [exam], undefined],
  ['ParasiteControl', [unnamed, dental], dental],
  ['ParasiteControl', [unnamed], undefined],
])('%s, visits %#', (area, visits, expected) => {
  // toBe compares identity, so the very same visit object must come back.
  expect(findCareVisit(area, visits)).toBe(expected);
});
