import { NavigationContext, StackActions } from '@react-navigation/native';
import { useContext } from 'react';
import { goTo } from './goTo';
import { leaveTo } from './leave';
import { navigationRef } from './navigationRef';
import type { PetParams, PetRouteName, RouteParams } from './routes';
import { showPages, stackOf, type Page } from './stacks';

/**
 * Opens another page of the pet that this page is about; going back leads here. A page that was chosen in a
 * sheet waits until the sheet is gone:
 *
 *     closeSheet();
 *     afterSheet(() => openPetPage('PetVisitHistory'));
 */
export function useOpenPetPage() {
  const page = useContext(NavigationContext);

  return <Name extends PetRouteName>(name: Name, params?: Partial<RouteParams[Name]>) => {
    // A second quick tap, or a late answer, comes from a page that was left.
    if (page?.isFocused() !== false) navigateTo(name, params);
  };
}

/** A page that is open already comes to the top anew. Another pet's page replaces all pages of this pet. */
function navigateTo(name: PetRouteName, params?: Partial<PetParams>) {
  const stack = stackOf();
  if (!stack) return;
  const pages: Page[] = stack.routes;
  const { petId, routeName } = aboutPet(pages.at(-1));
  const first = pages.findLastIndex((page) => !petId || aboutPet(page).petId !== petId) + 1;
  const opened = { name, params: { petId, routeName, ...params } };
  const isKept = (page: Page) => !params?.petId && page.name !== name;
  showPages(stack, [...pages.slice(0, first), ...pages.slice(first).filter(isKept), opened]);
}

/** Goes back to the pet's previous page, or to where the pet was opened. */
export function leavePetPage() {
  const stack = stackOf();
  const [below, page] = stack?.routes.slice(-2) ?? [];
  const { petId, routeName } = aboutPet(page);
  if (routeName && aboutPet(below).petId !== petId) {
    leaveTo('Home');
    return goTo(routeName);
  }
  // `goBack` would turn to the first of the page's own tabs.
  navigationRef.dispatch({ ...StackActions.pop(), target: stack?.key });
}

const aboutPet = (page?: Page): Partial<PetParams> => page?.params ?? {};
