/*
 * Maps the route names of the records feature to functions that import their screens. A screen's
 * module is loaded when its function is called, not when this table is.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

/**
 * The keys are the names that navigation calls use, so a screen can move to another folder by a
 * change of its path alone. Each path stays a literal string, since the bundler has to find it at
 * build time.
 */
export const screens: ScreenLoaders = {
  ListTestLabResult: () => import('./lab-results/ListTestLabResult'),
  PdfViewer: () => import('./documents/PdfViewer'),
  PetBoarderHealthInfo: () => import('./boarding/PetBoarderHealthInfo'),
  PetExamTherapyReports: () => import('./exam-reports/PetExamTherapyReports'),
  PetInvoices: () => import('./lists/PetInvoices'),
  PetLabRecords: () => import('./lists/PetLabRecords'),
  PetMedicalSummaryReports: () => import('./summary-reports/PetMedicalSummaryReports'),
  PetMedicationHistory: () => import('./medications/PetMedicationHistory'),
  PetVaccineHistory: () => import('./vaccines/PetVaccineHistory'),
  PetVisitHistory: () => import('./visit-history/PetVisitHistory'),
  PetVisitSummaries: () => import('./lists/PetVisitSummaries'),
  Records: () => import('./hub/Records'),
  RecordsFilter: () => import('./unlinked/RecordsFilter'),
  ShareableRecords: () => import('./unlinked/ShareableRecords'),
};
