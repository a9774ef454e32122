import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  OnboardingScreen: () => import('./onboarding/OnboardingScreen'),
  Splashscreen: () => import('./Splashscreen'),
};
