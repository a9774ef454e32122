import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  CalendarOverlayScreen: () => import('./older/CalendarOverlayScreen'),
  ChoseLocations: () => import('./choose/ChoseLocations'),
  FindNearByLocation: () => import('./hospitals/FindNearByLocation'),
  HospitalDetailOverlayScreen: () => import('./hospitals/HospitalDetailOverlayScreen'),
  HospitalDetails: () => import('./hospitals/HospitalDetails'),
  EverythingLooksOk: () => import('./review/EverythingLooksOk'),
  GuestVerificationEmail: () => import('./older/GuestVerificationEmail'),
  GuestVerificationMobile: () => import('./older/GuestVerificationMobile'),
  LocationFinder: () => import('./older/LocationFinder'),
  ShowMapOverlayScreen: () => import('./older/ShowMapOverlayScreen'),
  SlotAvailability: () => import('./older/SlotAvailability'),
  YouAreAllSet: () => import('./confirmation/YouAreAllSet'),
};
