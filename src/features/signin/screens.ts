import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Login: () => import('./login/Login'),
};
