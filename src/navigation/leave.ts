import { CommonActions, type NavigationState } from '@react-navigation/native';
import { open } from './goTo';
import { navigationRef } from './navigationRef';
import type { RouteName, TabName } from './routes';
import { isSame, pageOf, showPages, stackOf, tabInFront, type Page } from './stacks';
import { areOneTask, upToUnfinished } from './unfinished';

/** Goes back one page, if there is one. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/**
 * Leaves the page in front, with the other steps that it belongs to, for a page below. What lies above that
 * one closes. Something unfinished there comes first.
 */
export function leaveTo(name: RouteName, params?: object) {
  // Who is signed in has no sign-in page.
  if (tabInFront() && (name === 'Home' || name === 'Login')) return beginTab('PetStack');
  const stack = stackOf();
  if (!stack) return;
  const page = pageOf(name, params);
  const below = pagesBelow(stack.routes);
  const place = below.findLastIndex((each) => isMeant(each, page));
  const unfinished = upToUnfinished(below);

  if (unfinished.length > place + 1) return showPages(stack, unfinished);
  if (place >= 0) {
    const found = below[place];
    const asked = { ...found, params: { ...found.params, ...page.params } };
    return showPages(stack, [...below.slice(0, place), asked]);
  }
  if (stack.routeNames.includes(page.name)) return showPages(stack, [...below, page]);
  showPages(stack, below);
  open(page);
}

/** Begins a tab anew with these pages, by default with its first one. What is unfinished there comes first. */
export function beginTab(tab: TabName, ...names: RouteName[]) {
  if (!navigationRef.isReady()) return;
  const stack = stackOf(tab);
  const pages = stack && tab === tabInFront() ? pagesBelow(stack.routes) : (stack?.routes ?? []);
  const unfinished = upToUnfinished(pages);
  const anew = names.map((name) => pages.find((page) => page.name === name) ?? { name });
  showTab(tab, unfinished.length > 0 ? unfinished : anew);
}

/** Shows the appointment list with nothing above it and nothing left open below. */
export const leaveToSchedule = () => beginTab('ScheduleStack', 'AppointmentStack', 'MySchedule');

/** Opens a page as the only one of its tab, above what is unfinished there. */
export function openAlone(tab: TabName, name: RouteName, params?: object) {
  if (!navigationRef.isReady()) return;
  showTab(tab, [...unfinishedIn(tab), { name, params }]);
}

/**
 * Begins all tabs anew, but for those that hold something unfinished. Pressed again, such a one shows it.
 * Going back leads to what was kept, and home.
 */
export function beginTabs(tab: TabName) {
  const stack = stackOf(tab);
  const unfinished = unfinishedIn(tab);
  if (stack && tab === tabInFront() && unfinished.length > 0) return showPages(stack, unfinished);
  const tabs = navigationRef.getRootState();
  if (!tabs) return;
  const kept = tabs.routes.filter(({ name }) => unfinishedIn(name as TabName).length > 0);
  const restart = CommonActions.reset({
    ...tabs,
    routes: tabs.routes.map((each) => (kept.includes(each) ? each : { name: each.name })),
    history: (tabs.history as { key: string }[]).filter(({ key }) =>
      kept.some((each) => each.key === key),
    ),
  } as NavigationState);
  navigationRef.dispatch({ ...restart, target: tabs.key });
  navigationRef.dispatch(CommonActions.navigate(tab));
}

const unfinishedIn = (tab: TabName) => upToUnfinished(stackOf(tab)?.routes ?? []);

/** A page that is asked for by its name alone is the latest of that name, whatever it is about. */
const isMeant = (page: Page, asked: Page) =>
  isSame(page, { ...asked, params: { ...page.params, ...asked.params } });

/** Without pages a tab begins with its first one. */
function showTab(tab: TabName, pages: Page[]) {
  const stack = stackOf(tab);
  const state = { routes: pages, index: pages.length - 1 };
  const isNew = !stack && pages.length > 0;
  navigationRef.dispatch(CommonActions.navigate(tab, isNew ? { state } : undefined));
  // Only the stack itself asks a page that may not be left without a word.
  if (stack) showPages(stack, pages);
}

/** What stays when the page in front is left, with the steps that belong to it. */
function pagesBelow(pages: Page[]) {
  const front = pages.at(-1);
  return pages.filter((page) => page !== front && !(front && areOneTask(page, front)));
}
