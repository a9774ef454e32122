import { lazyView } from '@/components/core/lazyView';
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  ClientConsent: () => import('./consent/ClientConsent'),
  PopUpModel: () => import('./unlinked/PopUpModel'),
  VirtualVisitChat: () => import('./chat/VirtualVisitChat'),
  VirtualVisitLandingScreen: () => import('./room/VirtualVisitLandingScreen'),
};

/** Above all tabs while the client is in a visit. */
export const RunningVisit = lazyView(() => import('./room/RunningVisit'));
