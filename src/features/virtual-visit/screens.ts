import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  ClientConsent: () => import('./consent/ClientConsent'),
  PopUpModel: () => import('./unlinked/PopUpModel'),
  VirtualVisitChat: () => import('./chat/VirtualVisitChat'),
  VirtualVisitLandingScreen: () => import('./room/VirtualVisitLandingScreen'),
  VisitRoom: () => import('./unlinked/VisitRoom'),
};
