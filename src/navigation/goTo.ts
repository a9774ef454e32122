import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { closeBooking, returnToBooking } from './openBooking';
import type { RouteName } from './routeName';
import {
  APPOINTMENT_TABS,
  BOOKING_STEPS,
  TAB_STACKS,
  WIZARD_STEPS,
  type RouteParams,
} from './routes';

type TabName = keyof typeof TAB_STACKS;

const TABS = Object.keys(TAB_STACKS) as TabName[];

/** Opens a route, or returns to it when it lies below; other tabs' routes open in their tab. */
export function goTo<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
  open(name, params);
}

interface Manner {
  /** A page that lies below keeps its parameters, and with them its buttons. */
  merge?: boolean;
}

function open(name: RouteName, params?: object, manner?: Manner): void {
  if (!navigationRef.isReady()) return;
  if (APPOINTMENT_TABS.some((tab) => tab.name === name)) {
    return open('AppointmentStack', { screen: name, params }, manner);
  }
  const home = TABS.includes(name as TabName) ? undefined : tabOf(name);
  if (home && home !== focusedTab()) goToTab(home, name, params);
  else navigationRef.dispatch(CommonActions.navigate(name, params, { ...manner, pop: true }));
}

/** The tab that a route opens in: the one in front, if it can. */
function tabOf(name: RouteName) {
  const tab = focusedTab();
  return (
    tab && [tab, ...TABS].find((each) => TAB_STACKS[each].some((route) => route.name === name))
  );
}

/** The tab in front, or nothing while no user is signed in. */
function focusedTab(): TabName | undefined {
  const root = navigationRef.getRootState();
  return TABS.find((tab) => tab === root?.routes[root.index].name);
}

/**
 * Opens a step of the booking wizard or of the check-in above the page in front, to which going back
 * leads. What an earlier one has left open goes: `goTo` would return to its steps.
 */
export function openWizard<Name extends RouteName>(step: Name, params?: RouteParams[Name]) {
  if (BOOKING_STEPS.has(step)) closeBooking();
  const stack = stackInFront();
  if (!stack?.routeNames?.includes(step)) return goTo(step, params);
  const pages = stack.routes.filter(({ name }) => !WIZARD_STEPS.has(name));
  showPages([...pages, { name: step, params }]);
}

/** The stack with the page in front. */
export function stackInFront() {
  if (!navigationRef.isReady()) return undefined;
  const root = navigationRef.getRootState();
  return focusedTab() ? root?.routes[root.index].state : root;
}

/** Leaves only these pages in the stack in front, the last one on top. */
export function showPages(routes: { name: string; params?: object }[]) {
  const stack = stackInFront();
  if (!stack?.key) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState),
    target: stack.key,
  });
}

/** Goes back one screen, if there is one. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Leaves the booking wizard for the route that it was told to return to. */
export function leaveWizard(screenOnClose: string, params?: object) {
  const isSignedIn = focusedTab() !== undefined;
  const left = navigationRef.getCurrentRoute()?.name ?? '';
  if (isSignedIn && screenOnClose === 'Login') goToTab('PetStack', 'Home', params);
  // Who returns without a word finds the page as it was.
  else open(screenOnClose as RouteName, params, { merge: params === undefined });
  // It may have returned to another tab.
  if (BOOKING_STEPS.has(left) && !BOOKING_STEPS.has(screenOnClose)) closeBooking();
}

/**
 * Opens what nobody on the page in front has asked for, such as a message's page. As `goTo` it returns
 * to one that lies below, but not past a booking, a check-in or what a guest has begun: above these it
 * opens anew, and going back leads there.
 */
export function openAbove<Name extends RouteName>(
  name: Name,
  params?: RouteParams[Name],
  /** For a page that several tabs hold. */
  inTab?: TabName,
) {
  if (!navigationRef.isReady()) return;
  const tab = inTab ?? tabOf(name);
  const pages = (tab ? stackOf(tab) : navigationRef.getRootState())?.routes ?? [];
  const covering = pages.slice(pages.findLastIndex((page) => page.name === name));
  const pop = name !== 'Login' && !covering.some((page) => WIZARD_STEPS.has(page.name));
  if (tab) goToTab(tab, name, params, pop);
  else navigationRef.dispatch(CommonActions.navigate(name, params, { pop }));
}

/** Opens a route of a tab above what the tab begins with, also when nobody has looked at it yet. */
function goToTab(tab: TabName, screen: RouteName, params?: object, pop = true) {
  const stack = stackOf(tab)?.key;
  if (!stack) {
    const nested = { screen, params, pop: true, initial: false };
    return navigationRef.dispatch(CommonActions.navigate(tab, nested));
  }
  navigationRef.dispatch(CommonActions.navigate(tab));
  // Only the stack itself asks a page that may not be left without a word.
  navigationRef.dispatch({
    ...CommonActions.navigate(screen, params, { pop }),
    target: stack,
  });
}

/** Whether a tab holds a page, in front or below others. */
export const isOpenIn = (tab: TabName, screen: RouteName) =>
  !!stackOf(tab)?.routes.some(({ name }) => name === screen);

const stackOf = (tab: TabName) =>
  navigationRef.getRootState()?.routes.find(({ name }) => name === tab)?.state;

/**
 * Shows the appointment list with nothing above it and nothing left open below. A booking that a
 * message has led away from comes first.
 */
export function leaveToSchedule() {
  if (!navigationRef.isReady()) return;
  const pages = { index: 1, routes: [{ name: 'AppointmentStack' }, { name: 'MySchedule' }] };
  const stack = stackOf('ScheduleStack')?.key;
  navigationRef.dispatch(
    CommonActions.navigate('ScheduleStack', stack ? undefined : { state: pages }),
  );
  if (returnToBooking()) return;
  // Only the stack itself asks a page that may not be left without a word.
  if (stack) navigationRef.dispatch({ ...CommonActions.reset(pages), target: stack });
}
