import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { goTo } from './goTo';
import { beginTab, goBack } from './leave';
import type { PetParams, PetRouteName, RouteParams } from './routes';
import { showPages, stackOf, type Page } from './stacks';

/**
 * Opens another page of the pet whose page this is, from which going back leads here. One that was chosen
 * in a sheet waits until that is gone:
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

/** One that is open already comes to the top anew. Another pet's takes the place of them all. */
function navigateTo(name: PetRouteName, params?: object) {
  const stack = stackOf();
  if (!stack) return;
  const pages: Page[] = stack.routes;
  const { petId, routeName } = aboutPet(pages.at(-1));
  const first = pages.findLastIndex((page) => !petId || aboutPet(page).petId !== petId) + 1;
  const opened = { name, params: { petId, routeName, ...params } };
  const isKept = (page: Page) => opened.params.petId === petId && page.name !== name;
  showPages(stack, [...pages.slice(0, first), ...pages.slice(first).filter(isKept), opened]);
}

/** Goes back to the pet's page before, or to where the first one was opened. */
export function leavePetPage() {
  const pages = stackOf()?.routes ?? [];
  const below = pages.at(-2);
  const { petId, routeName } = aboutPet(pages.at(-1));
  const origin = aboutPet(below).petId === petId ? undefined : routeName;
  if (below && !origin) return goBack();
  beginTab('PetStack');
  if (origin) goTo(origin);
}

const aboutPet = (page?: Page): Partial<PetParams> => page?.params ?? {};
