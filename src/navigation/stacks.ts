import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { APPOINTMENT_TABS, STEPS, TAB_STACKS, type TabName } from './routes';
import { isUnfinished, stepsWith } from './unfinished';

/** A page without a key is still to be opened. */
export interface Page {
  key?: string;
  name: string;
  params?: object;
}

const TABS = Object.keys(TAB_STACKS) as TabName[];

const root = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The tab in front, or nothing while no user is signed in. */
export function tabInFront() {
  const tabs = root();
  return TABS.find((tab) => tab === tabs?.routes[tabs.index].name);
}

/** The tab that a client's page opens in: the tab with the other steps of its task, else the tab in front. */
export function tabOf(name: string) {
  const front = tabInFront();
  if (!front) return;
  const able = [front, ...TABS].filter((tab) => TAB_STACKS[tab].some((each) => each.name === name));
  const steps = stepsWith(name);
  const isWithOthers = (tab: TabName) =>
    stackOf(tab)?.routes.some((page) => steps?.includes(page.name));
  return able.find(isWithOthers) ?? able.at(0);
}

/** Top tabs are no pages of their own: `AppointmentStack` holds them, and shows the tab that is named. */
export const pageOf = (name: string, params?: object): Page =>
  APPOINTMENT_TABS.some((tab) => tab.name === name)
    ? { name: 'AppointmentStack', params: { screen: name, params } }
    : { name, params };

/** The stack of a tab; none while nobody has opened the tab. A guest has a single stack. */
export function stackOf(tab = tabInFront()) {
  const stack = tab ? root()?.routes.find(({ name }) => name === tab)?.state : root();
  return stack?.key ? (stack as NavigationState) : undefined;
}

/** Every stack that holds pages: in front, or in another tab. */
export const openStacks = () =>
  (tabInFront() ? TABS : [undefined]).flatMap((tab) => stackOf(tab) ?? []);

/** Is one of these pages open: in front, below others or in another tab? */
export const isOpen = (...names: string[]) =>
  openStacks().some(({ routes }) => routes.some(({ name }) => names.includes(name)));

/** Is a booking under way? */
export const isBookingOpen = () => isOpen(...STEPS.booking);

/**
 * Leaves only these pages in a stack, the last one on top; without any page the stack begins anew. A page
 * that asks before it is left may refuse.
 */
export function showPages(stack: NavigationState, pages: Page[]) {
  // Of two alike pages that now lie on each other, one stays: else a step back would change nothing.
  const different = pages.filter((page, place) => {
    const above = pages.at(place + 1);
    return !above || !isSame(page, above) || isUnfinished(page);
  });
  const routes = different.length > 0 ? different : [{ name: stack.routeNames[0] }];
  navigationRef.dispatch({
    ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 } as NavigationState),
    target: stack.key,
  });
}

/** Closes all pages of these names, in every tab. */
export function closePages(...names: string[]) {
  for (const stack of openStacks()) {
    const others = stack.routes.filter(({ name }) => !names.includes(name));
    if (others.length < stack.routes.length) showPages(stack, others);
  }
}

/** Two pages of one name are the same only when they are about the same. */
export const isSame = (page: Page, other: Page) =>
  page.name === other.name && subjectOf(page.params) === subjectOf(other.params);

interface Subject {
  /** Where a document lies. */
  path?: string;
  petId?: string;
  invoiceId?: string;
  appointmentId?: string;
  appointment?: { AppointmentId?: string | number };
  historyItem?: { AppointmentId?: string | number };
  hospital?: { HospitalId?: string | number } | null;
  /** A visit that was just booked. */
  visit?: { cancelAppointment?: string };
}

function subjectOf(params: Subject = {}) {
  const { path, petId, invoiceId, appointmentId, appointment, historyItem, hospital, visit } =
    params;
  const listed = appointmentId ?? (appointment ?? historyItem)?.AppointmentId;
  return [path, petId, invoiceId, listed, hospital?.HospitalId, visit?.cancelAppointment].join();
}
