import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Login: () => import('./login/Login'),
  ShareLocationScreen: () => import('./opt-in/ShareLocationScreen'),
  MigratedUser: () => import('./recovery/MigratedUser'),
  ResetPassword: () => import('./recovery/ResetPassword'),
};
