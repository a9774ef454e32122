/*
 * Maps each screen's name to a function that imports its module when called, so a page is loaded
 * on demand.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Invoice: () => import('./unlinked/Invoice'),
  PastAppointmentDetails: () => import('./past-appointment/PastAppointmentDetails'),
  VisitDetails: () => import('./visit/VisitDetails'),
  VisitSummaryModel: () => import('./unlinked/VisitSummaryModel'),
};
