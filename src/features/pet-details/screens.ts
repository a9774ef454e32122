import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  PetDetails: () => import('./overview/PetDetails'),
  WeightTracker: () => import('./weight/WeightTracker'),
};
