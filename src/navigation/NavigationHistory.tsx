import { createContext, useContext, useReducer, useState, type PropsWithChildren } from 'react';
import type { RouteName } from './routes';
import { showPages, stackOf, type Page } from './stacks';
import { upToUnfinished } from './unfinished';

interface NavigationHistory {
  /** For `useOpenPetPage`. */
  navigateTo(name: RouteName, params?: object): void;
  clearNavigationHistory(): void;
  getPreScreen(): string;
  setPreScreen(name: string): void;
  getHistoryLength(): number;
  getCurrentScreen(): string | null;
  setHistoryScreen(name: string): void;
  goBackToScreen(): void;
  /** For a page that opens above others and begins anew. Gives what goes back to their history. */
  keepHistory(name: string): () => void;
}

const Context = createContext<NavigationHistory | null>(null);

/** Remembers which pet pages a signed-in user opened from another, and from where he came. */
export function NavigationHistoryProvider({ children }: PropsWithChildren) {
  const [, announce] = useReducer((changes: number) => changes + 1, 0);
  const [operations] = useState(() => createNavigationHistory(announce));

  // A new value with every announced change: the users of the context draw again.
  return <Context.Provider value={{ ...operations }}>{children}</Context.Provider>;
}

/** Works on a plain list, so that two calls in one event both see what the other left. */
function createNavigationHistory(announce: () => void): NavigationHistory {
  let history: string[] = [];
  let preScreen = 'Home';

  const replace = (next: string[]) => {
    history = next;
    announce();
  };

  return {
    navigateTo(name, params) {
      replace([...history.filter((other) => other !== name), name]);
      rebuild(history, params);
    },
    clearNavigationHistory: () => replace([]),
    getPreScreen: () => preScreen || 'Home',
    setPreScreen(name) {
      preScreen = name;
      announce();
    },
    getHistoryLength: () => history.length,
    getCurrentScreen: () => history.at(-1) ?? null,
    setHistoryScreen: (name) => replace([name]),
    goBackToScreen: () => void history.pop(),
    keepHistory(name) {
      const before = { history, preScreen };
      return () => {
        // Who has opened another pet meanwhile comes from there.
        if (history[0] !== name) return;
        const open = stackOf()?.routes.map(({ name }) => name);
        preScreen = before.preScreen;
        replace(before.history.filter((name) => open?.includes(name)));
      };
    },
  };
}

export function useNavigationHistory(): NavigationHistory {
  const context = useContext(Context);
  if (!context) {
    throw new Error('useNavigationHistory must be used within a NavigationHistoryProvider');
  }
  return context;
}

/**
 * Leaves the recorded pages in the stack, the newest on top, and what lay below the first of them: a
 * message may have led away from it. Those below the newest stay as they are, as far down as they were
 * read. Each keeps its own parameters below the new ones.
 */
function rebuild(history: string[], params?: object) {
  const stack = stackOf();
  if (!stack) return;
  const open: Page[] = stack.routes;
  const isRecorded = (page: Page) => history.includes(page.name) && isOfOnePet(page, open.at(-1));
  const first = open.findLastIndex((page) => page.name === history[0] && isRecorded(page));
  const below = first < 0 ? upToUnfinished(open) : open.slice(0, first);
  const others = below.filter((page) => !isRecorded(page));
  // A page that is there already would begin anew.
  const names = [...others.map(({ name }) => name), ...history];
  if (!params && open.map(({ name }) => name).join() === names.join()) return;

  const newest = history.length - 1;
  // From one page of a pet to the next: it stays the same pet, unless another one is named.
  const shared = { petId: petOf(open.at(-1)), ...params };
  const pages = history.map((name, index) => {
    const page = open.findLast((each) => each.name === name && isRecorded(each));
    if (page && index < newest) return { ...page, params: { ...page.params, ...shared } };
    // The header's buttons belong to the screen that goes.
    return { name, params: { ...page?.params, action: undefined, ...shared } };
  });
  showPages(stack, [...others, ...pages]);
}

const petOf = (page?: Page) => (page?.params as { petId?: string } | undefined)?.petId;

const isOfOnePet = (page: Page, other?: Page) => petOf(page) === petOf(other);
