import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  PetExamTherapyReports: () => import('./exam-reports/PetExamTherapyReports'),
  PetInvoices: () => import('./lists/PetInvoices'),
  PetLabRecords: () => import('./lists/PetLabRecords'),
  PetVisitHistory: () => import('./visit-history/PetVisitHistory'),
  PetMedicalSummaryReports: () => import('./summary-reports/PetMedicalSummaryReports'),
  PetVisitSummaries: () => import('./lists/PetVisitSummaries'),
  RecordsFilter: () => import('./filter/RecordsFilter'),
};
