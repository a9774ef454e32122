/*
 * Ties the route names of the booking pages to functions that import them, so a page's module is
 * asked for when its loader is called, not when this map is read. The keys are route names:
 * `YouAreAllSet`, for one, must match the name that the booking code opens and compares with.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  CalendarOverlayScreen: () => import('./unlinked/CalendarOverlayScreen'),
  ChoseLocations: () => import('./choose/ChoseLocations'),
  FindNearByLocation: () => import('./hospitals/FindNearByLocation'),
  HospitalDetailOverlayScreen: () => import('./hospitals/HospitalDetailOverlayScreen'),
  HospitalDetails: () => import('./hospitals/HospitalDetails'),
  EverythingLooksOk: () => import('./review/EverythingLooksOk'),
  GuestVerificationEmail: () => import('./unlinked/GuestVerificationEmail'),
  GuestVerificationMobile: () => import('./unlinked/GuestVerificationMobile'),
  LocationFinder: () => import('./unlinked/LocationFinder'),
  ShowMapOverlayScreen: () => import('./unlinked/ShowMapOverlayScreen'),
  SlotAvailability: () => import('./unlinked/SlotAvailability'),
  YouAreAllSet: () => import('./confirmation/YouAreAllSet'),
};
