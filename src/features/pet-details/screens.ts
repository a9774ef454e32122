/*
 * Maps screen names to loaders that import a screen's module when called, not at start.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  PetDetails: () => import('./overview/PetDetails'),
  ViewHighlights: () => import('./highlights/ViewHighlights'),
  ViewTimeLine: () => import('./timeline/ViewTimeLine'),
  WeightTracker: () => import('./weight/WeightTracker'),
};
