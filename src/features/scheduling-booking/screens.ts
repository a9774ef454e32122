import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  ChoseLocations: () => import('./choose/ChoseLocations'),
  FindNearByLocation: () => import('./hospitals/FindNearByLocation'),
  HospitalDetailOverlayScreen: () => import('./hospitals/HospitalDetailOverlayScreen'),
  HospitalDetails: () => import('./hospitals/HospitalDetails'),
  EverythingLooksOk: () => import('./review/EverythingLooksOk'),
  YouAreAllSet: () => import('./confirmation/YouAreAllSet'),
};
