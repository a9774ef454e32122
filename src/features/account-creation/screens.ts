/*
 * Maps screen names to functions that import their modules. Because each import stands inside a
 * function, a screen's code is loaded when its function is called and not when this table is read.
 * The paths must stay literal strings for the bundler to find them.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  SignUpForMyLorvane: () => import('./identity/SignUpForMyLorvane'),
  VerifyID: () => import('./identity/VerifyID'),
  VerifyIDFailed: () => import('./identity/VerifyIDFailed'),
  CompleteOnlineProfile: () => import('./profile/CompleteOnlineProfile'),
  CanweReachOutScreen: () => import('./profile/CanweReachOutScreen'),
  HelpWithClientID: () => import('./unlinked/HelpWithClientID'),
  ReceiveNotification: () => import('./unlinked/ReceiveNotification'),
  LocationServiceEnable: () => import('./unlinked/LocationServiceEnable'),
};
