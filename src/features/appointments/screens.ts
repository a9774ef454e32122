/*
 * Maps screen names to functions that import the screen's module when called, so this table itself
 * loads no screen.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  AppointmentDetails: () => import('./details/AppointmentDetails'),
  AppointmentHistory: () => import('./lists/AppointmentHistory'),
  AptTrackProgress: () => import('./tracker/AptTrackProgress'),
  MySchedules: () => import('./lists/MySchedules'),
  SuggestedAppointments: () => import('./lists/SuggestedAppointments'),
};
