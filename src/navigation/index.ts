export { beginSteps, endSteps, goTo, openBelow, resumeSteps } from './goTo';
export { goBack, leaveTo, leaveToSchedule, openAlone, startOver } from './leave';
export { navigationRef } from './navigationRef';
export { leavePetPage, useOpenPetPage } from './petPages';
export type { PetRouteName, RouteName, RouteParams } from './routes';
export { closePages, isBookingOpen, isOpen } from './stacks';
export { useHeaderAction } from './useHeaderAction';
