export { beginSteps, endSteps, goTo, openBelow } from './goTo';
export { beginTab, beginTabs, goBack, leaveTo, leaveToSchedule, openAlone } from './leave';
export { navigationRef } from './navigationRef';
export { leavePetPage, useOpenPetPage } from './petPages';
export type { PetRouteName, RouteName, RouteParams } from './routes';
export { closePages, isBookingOpen, isOpen } from './stacks';
export { useHeaderAction } from './useHeaderAction';
