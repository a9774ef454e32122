/*
 * Maps the names of the profile's routes to functions that import their screens. Each import
 * stands inside a function, so a screen's module is not loaded by this map but when its loader is
 * called.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

/**
 * The keys are the names that navigation uses, such as goTo('PaymentDetails'), so renaming one
 * means changing those calls too.
 */
export const screens: ScreenLoaders = {
  YourProfile: () => import('./account/YourProfile'),
  AccountDetails: () => import('./account/AccountDetails'),
  DeleteAccountConfirmation: () => import('./account/DeleteAccountConfirmation'),
  ChangePassword: () => import('./account/ChangePassword'),
  ContactLorvane: () => import('./account/ContactLorvane'),
  ContactInformation: () => import('./forms/ContactInformation'),
  ShippingAddress: () => import('./forms/ShippingAddress'),
  MarketingPreferences: () => import('./forms/MarketingPreferences'),
  DevicePermissions: () => import('./plans/DevicePermissions'),
  YourPetsSettings: () => import('./plans/YourPetsSettings'),
  PaymentDetails: () => import('./plans/PaymentDetails'),
  ProfileScreen: () => import('./unlinked/ProfileScreen'),
  LegarStuffScreen: () => import('./unlinked/LegarStuffScreen'),
  Settings: () => import('./unlinked/Settings'),
  Licenses: () => import('./unlinked/Licenses'),
};
