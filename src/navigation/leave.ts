import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { TAB_STACKS, type RouteName, type TabName } from './routes';
import { isSame, pageOf, showPages, stackOf, tabInFront, tabOf, type Page } from './stacks';
import { areOneTask, upToUnfinished } from './unfinished';

/** Goes back one page, if there is one. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/**
 * Leaves the page in front, with the other steps of its task, for a page below or in another tab. What lies
 * above that page closes; but if it is unfinished, it stays and is shown.
 */
export function leaveTo(name: RouteName, params?: object) {
  // A client who is signed in has no sign-in page.
  const page = pageOf(tabInFront() && name === 'Login' ? 'Home' : name, params);
  leave(tabOf(page.name), (pages) => {
    const place = pages.findLastIndex((each) => isMeant(each, page));
    const unfinished = upToUnfinished(pages);
    if (unfinished.length > place + 1) return unfinished;
    if (place < 0) return [...pages, page];
    const found = pages[place];
    return [...pages.slice(0, place), { ...found, params: { ...found.params, ...page.params } }];
  });
}

/** Leaves the page in front for the list of appointments, with nothing above it and nothing left open below. */
export const leaveToSchedule = () =>
  leave('ScheduleStack', (pages) => {
    const list = pages.find(({ name }) => name === 'MySchedule') ?? { name: 'MySchedule' };
    return startOf('ScheduleStack', pages, list);
  });

/** Leaves the page in front for a tab; `choose` says which of that tab's pages stay. A guest has no tabs. */
function leave(tab: TabName | undefined, choose: (pages: Page[]) => Page[]) {
  const stack = stackOf();
  const front = tabInFront();
  if (!stack) return;
  const below = pagesBelow(stack.routes);
  if (!front || !tab || tab === front) return showPages(stack, choose(below));
  // The pages that led to the one that is left close, too: nobody comes back to them.
  showPages(stack, startOf(front, below));
  showTab(tab, choose(stackOf(tab)?.routes ?? [firstOf(tab)]));
}

/** Opens a page in a tab, above the tab's first page or above what is unfinished there. */
export function openAlone(tab: TabName, name: RouteName, params?: object) {
  if (!navigationRef.isReady()) return;
  showTab(tab, [...startOf(tab, stackOf(tab)?.routes ?? []), { name, params }]);
}

/**
 * Starts all tabs over, but for those that hold something unfinished, and shows this tab. If this tab is in
 * front already and holds something unfinished, that is shown. Going back leads to the tabs that were kept,
 * and home.
 */
export function startOver(tab: TabName) {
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

/** The unfinished pages of a tab; without any, the tab's first page with these above it. */
function startOf(tab: TabName, pages: Page[], ...above: Page[]) {
  const unfinished = upToUnfinished(pages);
  return unfinished.length > 0 ? unfinished : [firstOf(tab), ...above];
}

/** The page that a tab begins with, as it is. */
function firstOf(tab: TabName): Page {
  const [{ name }] = TAB_STACKS[tab];
  return stackOf(tab)?.routes.find((page) => page.name === name) ?? { name };
}

/** A page that is asked for by its name alone is the latest of that name, whatever it is about. */
const isMeant = (page: Page, asked: Page) =>
  isSame(page, { ...asked, params: { ...page.params, ...asked.params } });

function showTab(tab: TabName, pages: Page[]) {
  const stack = stackOf(tab);
  const state = { routes: pages, index: pages.length - 1 };
  navigationRef.dispatch(CommonActions.navigate(tab, stack ? undefined : { state }));
  // A page that asks before it is left is asked only when its own stack changes.
  if (stack) showPages(stack, pages);
}

/** The pages that stay when the page in front is left with the other steps of its task. */
function pagesBelow(pages: Page[]) {
  const front = pages.at(-1);
  return pages.filter((page) => page !== front && !(front && areOneTask(page, front)));
}
