import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import {
  createContext,
  useContext,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react';

/** A screen's own navigator. */
type Navigator = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>;

interface NavigationHistory {
  /** Pet pages reached, oldest first. */
  readonly history: readonly string[];
  navigateTo(name: string, navigator: Navigator, params?: object): void;
  clearNavigationHistory(): void;
  getPreScreen(): string;
  setPreScreen(name: string): void;
  getHistoryLength(): number;
  getCurrentScreen(): string | null;
  setHistoryScreen(name: string): void;
  goBackToScreen(): void;
}

const DELAY = 500;

const Context = createContext<NavigationHistory | null>(null);

/** Remembers which pet pages a signed-in user opened from another, and from where he came. */
export function NavigationHistoryProvider({ children }: PropsWithChildren) {
  const [changes, setChanges] = useState(0);
  // A plain list: two calls in one event must both see what the other left.
  const kept = useRef({ history: [] as string[], preScreen: 'Home' }).current;

  const value = useMemo<NavigationHistory>(() => {
    const change = (next: Partial<typeof kept>) => {
      Object.assign(kept, next);
      setChanges((count) => count + 1);
    };
    return {
      history: kept.history,
      navigateTo(name, navigator, params) {
        const history = [...kept.history.filter((other) => other !== name), name];
        change({ history });
        setTimeout(() => rebuild(navigator, history, params), DELAY);
      },
      clearNavigationHistory: () => change({ history: [] }),
      getPreScreen: () => kept.preScreen || 'Home',
      setPreScreen: (preScreen) => change({ preScreen }),
      getHistoryLength: () => kept.history.length,
      getCurrentScreen: () => kept.history.at(-1) ?? null,
      setHistoryScreen: (name) => change({ history: [name] }),
      goBackToScreen: () => void kept.history.pop(),
    };
    // Every announced change gives the users of the context a new value.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [changes]);

  return <Context.Provider value={value}>{children}</Context.Provider>;
}

export function useNavigationHistory(): NavigationHistory {
  const context = useContext(Context);
  if (!context) {
    throw new Error('useNavigationHistory must be used within a NavigationHistoryProvider');
  }
  return context;
}

/** Leaves exactly the recorded pages in the stack. Each keeps its own parameters below the new ones. */
function rebuild(navigator: Navigator, history: string[], params?: object) {
  const open = navigator.getState()?.routes ?? [];
  navigator.dispatch(
    CommonActions.reset({
      index: history.length - 1,
      routes: history.map((name) => ({ name, params: { ...ownParams(open, name), ...params } })),
    }),
  );
}

function ownParams(open: NavigationState['routes'], name: string) {
  const own = open.findLast((route) => route.name === name)?.params as object | undefined;
  // The header's buttons belong to the screen that goes.
  return { ...own, action: undefined };
}
