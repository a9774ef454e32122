import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  PastAppointmentDetails: () => import('./past-appointment/PastAppointmentDetails'),
  VisitDetails: () => import('./visit/VisitDetails'),
};
