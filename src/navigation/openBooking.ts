import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { BOOKING_STEPS } from './routes';

const isStep = ({ name }: { name: string }) => BOOKING_STEPS.has(name);

/** The step of a booking that a stack holds, in front or below other pages. */
export const openStep = (stack: { routes: readonly { name: string }[] } | undefined) =>
  stack?.routes.findLast(isStep)?.name;

/** The one stack of a guest, or those of the tabs that a client has looked at. */
function openStacks() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return [];
  return [root, ...root.routes.flatMap(({ state }) => state ?? [])] as NavigationState[];
}

/** Is a booking under way: in front, below other pages or in another tab? */
export const isBookingOpen = () => openStacks().some(openStep);

/** Closes the steps of the booking, wherever they are. The other pages stay. */
export function closeBooking() {
  for (const stack of openStacks()) {
    const pages = stack.routes.filter((route) => !isStep(route));
    if (pages.length === stack.routes.length) continue;
    const routes = pages.length > 0 ? pages : [{ name: stack.routeNames[0] }];
    navigationRef.dispatch({
      ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState),
      target: stack.key,
    });
  }
}
