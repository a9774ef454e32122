import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { BOOKING_STEPS } from './routes';

interface Stack {
  key?: string;
  routes: readonly { name: string }[];
}

const isStep = ({ name }: { name: string }) => BOOKING_STEPS.has(name);

/** Does a stack hold a step, in front or below other pages? */
export const holdsBooking = (stack: Stack | undefined) => !!stack?.routes.some(isStep);

const root = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The one stack of a guest, or those of the tabs that a client has looked at. */
const openStacks = () =>
  [root(), ...(root()?.routes ?? []).map(({ state }) => state)] as (NavigationState | undefined)[];

/** Is a booking under way: in front, below other pages or in another tab? */
export const isBookingOpen = () => openStacks().some(holdsBooking);

/** Shows the booking in this tab again, as it was left by a message. Tells whether there is one. */
export function returnToBooking() {
  const tabs = root();
  const stack: Stack | undefined = tabs?.routes[tabs.index].state;
  const step = stack?.routes.findLast(isStep);
  if (!step) return false;
  const back = StackActions.popTo(step.name, undefined, { merge: true });
  navigationRef.dispatch({ ...back, target: stack?.key });
  return true;
}

/** Closes the steps of the booking, wherever they are. The other pages stay. */
export function closeBooking() {
  for (const stack of openStacks()) {
    if (!stack || !holdsBooking(stack)) continue;
    const pages = stack.routes.filter((route) => !isStep(route));
    const routes = pages.length > 0 ? pages : [{ name: stack.routeNames[0] }];
    navigationRef.dispatch({
      ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState),
      target: stack.key,
    });
  }
}
