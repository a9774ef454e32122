import { CommonActions, StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { TAB_STACKS, type Opening, type RouteName, type RouteParams, type TabName } from './routes';
import {
  closePages,
  isSame,
  openStacks,
  pageOf,
  showPages,
  stackOf,
  tabInFront,
  tabOf,
  type Page,
} from './stacks';
import { areOneTask, isUnfinished, stepsWith } from './unfinished';

/**
 * Opens a page. It returns to one that is open already, if that is about the same and nothing unfinished
 * lies above it; else a new one lies on top, and going back leads here.
 */
export function goTo<Name extends RouteName>(...[name, params]: Opening<Name>) {
  const { screen, params: own } = (params ?? {}) as RouteParams['ScheduleStack'] & object;
  if (!(name in TAB_STACKS)) open(pageOf(name, params));
  else if (screen) open(pageOf(screen, own), name as TabName);
}

/** Begins a booking, a check-in or a new account. The steps of an earlier one go. */
export function beginSteps<Name extends RouteName>(...[name, params]: Opening<Name>) {
  closePages(...(stepsWith(name) ?? []));
  open({ name, params });
}

/** Shows the step of a task that is open, or begins it. */
export function resumeSteps(name: RouteName) {
  const { stack, isStep } = openSteps(stepsWith(name) ?? []);
  open(stack?.routes.findLast(isStep) ?? { name });
}

/** Shows how it ended, in the place of its steps: whoever has covered them finds it there. */
export function endSteps<Name extends RouteName>(
  steps: readonly string[],
  ...[name, params]: Opening<Name>
) {
  const ended: Page = { name, params };
  const { stack, isStep } = openSteps(steps);
  if (!stack) return open(ended);
  const { routes } = stack;
  const last = routes.findLastIndex(isStep);
  const isOther = (page: Page) => !isStep(page) && !isSame(page, ended);
  const above = routes.slice(last + 1).filter(isOther);
  showPages(stack, [...routes.slice(0, last).filter(isOther), ended, ...above]);
}

/**
 * Lays a page below the steps of something that goes on: it shows once they are done or left. One that is
 * open already stays where it is.
 */
export function openBelow<Name extends RouteName>(
  steps: readonly string[],
  ...[name, params]: Opening<Name>
) {
  const page: Page = { name, params };
  if (openStacks().some(({ routes }) => routes.some((each) => isSame(each, page)))) return;
  const { stack, isStep } = openSteps(steps);
  if (!stack) return open(page);
  const { routes } = stack;
  const first = routes.findIndex(isStep);
  showPages(stack, [...routes.slice(0, first), page, ...routes.slice(first)]);
}

function openSteps(steps: readonly string[]) {
  const isStep = (page: Page) => steps.includes(page.name);
  return { isStep, stack: openStacks().find(({ routes }) => routes.some(isStep)) };
}

/** Opens a page that is named in a record; one of several tabs may be asked for. */
export function open(page: Page, tab = tabOf(page.name)) {
  const { name, params } = page;
  const stack = stackOf(tab);
  // A client has none of the guests' pages, which a link from a mail may name.
  if (!navigationRef.isReady() || (tabInFront() && !tab)) return;
  if (tab && !stack) {
    const nested = { screen: name, params, initial: false };
    return navigationRef.dispatch(CommonActions.navigate(tab, nested));
  }
  if (tab !== tabInFront()) navigationRef.dispatch(CommonActions.navigate(tab!));

  const pages = stack?.routes ?? [];
  const place = pages.findLastIndex((each) => isSame(each, page));
  const above = pages.slice(place + 1);
  const mayReturn =
    place >= 0 && above.every((each) => !isUnfinished(each) || areOneTask(each, page));
  // Nobody has pressed Back: a call that goes on without its page doesn't ask.
  if (mayReturn && stack && above.length > 0) showPages(stack, pages.slice(0, place + 1));
  // In front by now, a page only takes its new parameters.
  const action = mayReturn ? CommonActions.navigate(name, params) : StackActions.push(name, params);
  navigationRef.dispatch({ ...action, target: stack?.key });
}
