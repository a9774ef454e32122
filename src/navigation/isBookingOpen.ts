import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { BOOKING_STEPS } from './routes';

/** Is a booking under way: in front, below other pages or in another tab? */
export const isBookingOpen = () =>
  navigationRef.isReady() && holdsStep(navigationRef.getRootState());

const holdsStep = (state: NavigationState | PartialState<NavigationState> | undefined): boolean =>
  !!state?.routes.some((route) => BOOKING_STEPS.has(route.name) || holdsStep(route.state));
