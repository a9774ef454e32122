import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  DevicePermissions: () => import('./plans/DevicePermissions'),
  YourPetsSettings: () => import('./plans/YourPetsSettings'),
  PaymentDetails: () => import('./plans/PaymentDetails'),
};
