export { beginSteps, endSteps, goTo } from './goTo';
export { beginTab, beginTabs, goBack, leaveTo, leaveToSchedule, openAlone } from './leave';
export { navigationRef } from './navigationRef';
export type { RouteName, RouteParams } from './routes';
export { closePages, isBookingOpen, isOpen } from './stacks';
export { useHeaderAction } from './useHeaderAction';
export { useOpenPetPage } from './useOpenPetPage';
