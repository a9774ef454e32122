import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Login: () => import('./login/Login'),
  ShareLocationScreen: () => import('./opt-in/ShareLocationScreen'),
  WelcomeScreen: () => import('./unlinked/WelcomeScreen'),
  MigratedUser: () => import('./recovery/MigratedUser'),
  NeedHelp: () => import('./unlinked/NeedHelp'),
  ResetPassword: () => import('./recovery/ResetPassword'),
};
