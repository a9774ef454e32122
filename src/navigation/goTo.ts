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
 * Opens a page. A page of that name that is open already comes to the front, if it is about the same and
 * nothing unfinished lies above it. Else a new page lies on top, and going back leads here.
 */
export function goTo<Name extends RouteName>(...[name, params]: Opening<Name>) {
  const { screen, params: own } = (params ?? {}) as RouteParams['ScheduleStack'] & object;
  if (!(name in TAB_STACKS)) open(pageOf(name, params));
  else if (screen) open(pageOf(screen, own), name as TabName);
}

/** Begins a booking, a check-in or a new account. The steps of an earlier one close. */
export function beginSteps<Name extends RouteName>(...[name, params]: Opening<Name>) {
  closePages(...(stepsWith(name) ?? []));
  open({ name, params });
}

/** Shows the open step of the task that this page is a step of, or begins the task here. */
export function resumeSteps(name: RouteName) {
  const { stack, isStep } = openSteps(stepsWith(name) ?? []);
  open(stack?.routes.findLast(isStep) ?? { name });
}

/** Shows how a task has ended, in the place of its steps. Other pages that cover them stay above. */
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
 * Lays a page below the steps of a task that goes on: the page shows once they are done or left. A page that
 * is open already stays where it is.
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

/** Opens a page in the tab that is asked for, or else in the one that fits. */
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
  // Not by going back: a running call would ask whether it shall end, though it goes on without its page.
  if (mayReturn && stack && above.length > 0) showPages(stack, pages.slice(0, place + 1));
  // A page that is in front by now only takes its new parameters.
  const action = mayReturn ? CommonActions.navigate(name, params) : StackActions.push(name, params);
  navigationRef.dispatch({ ...action, target: stack?.key });
}
