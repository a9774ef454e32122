import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  AppointmentDetails: () => import('./details/AppointmentDetails'),
  AptTrackProgress: () => import('./tracker/AptTrackProgress'),
};
