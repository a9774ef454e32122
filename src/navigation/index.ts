export {
  goBack,
  goTo,
  isOpenIn,
  leaveToSchedule,
  leaveWizard,
  openAbove,
  openWizard,
} from './goTo';
export { navigationRef, resetToLogin, resetToPetStack } from './navigationRef';
export type { RouteName } from './routeName';
export type { RouteParams } from './routes';
export { useHeaderAction } from './useHeaderAction';
export { useOpenPetPage } from './useOpenPetPage';
