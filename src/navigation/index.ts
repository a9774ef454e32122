export { goBack, goTo, goToTab, leaveToSchedule, leaveWizard } from './goTo';
export { navigationRef, resetToPetStack } from './navigationRef';
export type { RouteName, RouteParams } from './routes';
export { useHeaderAction } from './useHeaderAction';
