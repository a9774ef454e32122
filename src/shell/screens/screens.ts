/*
 * Maps screen names to loaders that import a screen's module on demand. The values must stay
 * functions: a bare import() would start loading its screen as soon as this table is evaluated,
 * and so undo the late loading.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  AppointmentStack: () => import('../navigation/AppointmentStack'),
  Developer: () => import('./developer/Developer'),
  EnvSwitch: () => import('./developer/EnvSwitch'),
  ForceUpgradeScreen: () => import('./ForceUpgradeScreen'),
  Maintenance: () => import('./Maintenance'),
  NetworkLogger: () => import('./developer/NetworkLogger'),
  OnboardingScreen: () => import('./onboarding/OnboardingScreen'),
  PetDetailsStack: () => import('../navigation/PetDetailsStack'),
  PNLogger: () => import('./developer/PNLogger'),
  ResourceScreen: () => import('./resource/ResourceScreen'),
  ShopScreen: () => import('./shop/ShopScreen'),
  Splashscreen: () => import('./Splashscreen'),
};
