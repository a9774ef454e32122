import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  EverythingLooksOk: () => import('./review/EverythingLooksOk'),
};
