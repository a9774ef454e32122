import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  PetInvoices: () => import('./lists/PetInvoices'),
  PetLabRecords: () => import('./lists/PetLabRecords'),
  PetVisitSummaries: () => import('./lists/PetVisitSummaries'),
  RecordsFilter: () => import('./filter/RecordsFilter'),
};
