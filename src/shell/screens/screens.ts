import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  ForceUpgradeScreen: () => import('./ForceUpgradeScreen'),
  Maintenance: () => import('./Maintenance'),
  OnboardingScreen: () => import('./onboarding/OnboardingScreen'),
  Splashscreen: () => import('./Splashscreen'),
};
