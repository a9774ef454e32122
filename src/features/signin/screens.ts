import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Login: () => import('./login/Login'),
  ShareLocationScreen: () => import('./opt-in/ShareLocationScreen'),
  WelcomeScreen: () => import('./welcome/WelcomeScreen'),
  MigratedUser: () => import('./recovery/MigratedUser'),
  NeedHelp: () => import('./recovery/NeedHelp'),
  ResetPassword: () => import('./recovery/ResetPassword'),
};
