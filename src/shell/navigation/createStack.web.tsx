import {
  createNavigatorFactory,
  NavigationProvider,
  StackRouter,
  useIsFocused,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { announce } from '@/platform/accessibility';

/**
 * The phones' stack, without movement. That of the library would draw headers which no screen shows,
 * and load animations and lists for them before the first screen stands.
 */
function BrowserStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);

  const isSeeThrough = ({ key }: { key: string }) =>
    descriptors[key].options.presentation === 'transparentModal';
  const lowestSeen = state.routes.findLastIndex((route) => !isSeeThrough(route));
  const front = descriptors[state.routes[state.index].key];
  useEscape(/modal/i.test(front.options.presentation ?? '') ? front.navigation.goBack : undefined);

  return render(
    <View style={styles.fill}>
      {state.routes.map((route, index) => {
        const { navigation, options, render: renderScreen } = descriptors[route.key];
        return (
          <NavigationProvider key={route.key} route={route} navigation={navigation}>
            <Page
              isInFront={index === state.index}
              style={[StyleSheet.absoluteFill, index < lowestSeen && styles.hidden]}
            >
              {options.headerShown && options.header?.({ navigation, options, route })}
              <View style={[styles.fill, !isSeeThrough(route) && options.contentStyle]}>
                {renderScreen()}
              </View>
            </Page>
          </NavigationProvider>
        );
      })}
    </View>,
  );
}

// A control that the keyboard comes to is scrolled clear of the tab bar, which floats over a page's end.
const sheet = document.createElement('style');
sheet.textContent = `:focus { scroll-margin-bottom: ${TAB_BAR_ROOM}px }`;
document.head.append(sheet);

const APP = 'Lorvane';

/**
 * A page's frame. When the page comes to the front its headline is said, and the focus goes there, or back
 * to the control that has led away.
 */
function Page({ isInFront, style, ...page }: ViewProps & { isInFront: boolean }) {
  const frame = useRef<View>(null);
  const lastPressed = useRef<HTMLElement>(undefined);
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    // A page that still shows behind another is out of reach, for the keyboard too.
    (frame.current as unknown as HTMLElement).inert = !isInFront;
  }, [isInFront]);

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    if (!isFocused) return;
    for (const place of [lastPressed.current, element]) {
      // A field of the page may have taken the focus.
      if (!element.contains(document.activeElement)) place?.focus({ preventScroll: true });
    }
    const remember = ({ target }: FocusEvent) => {
      const control = target as HTMLElement;
      // Not a field: a phone's keyboard would open with the focus.
      lastPressed.current = control.matches('input, textarea') ? undefined : control;
    };
    element.addEventListener('focusin', remember);

    let headline = '';
    const tell = () => {
      const text = element.querySelector('h1')?.textContent ?? '';
      if (!headline && text) announce(text);
      headline = text;
      document.title = text ? `${text} | ${APP}` : APP;
    };
    const observer = new MutationObserver(tell);
    observer.observe(element, { childList: true, characterData: true, subtree: true });
    // A page that opens may yet complete its title.
    const frameRequest = requestAnimationFrame(tell);
    return () => {
      element.removeEventListener('focusin', remember);
      observer.disconnect();
      cancelAnimationFrame(frameRequest);
    };
  }, [isFocused]);

  return (
    <View
      {...page}
      ref={frame}
      role="main"
      tabIndex={-1}
      aria-hidden={!isInFront}
      style={[styles.frame, style]}
    />
  );
}

/** The key that closes a sheet also closes a page that looks like one, unless a sheet lies above it. */
function useEscape(close: (() => void) | undefined) {
  useEffect(() => {
    const listen = ({ key }: KeyboardEvent) =>
      key === 'Escape' && !document.querySelector('[aria-modal]') && close?.();
    if (close) document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [close]);
}

export const createStack = createNavigatorFactory(BrowserStack);

export const presentations = {
  modal: { presentation: 'modal' },
  transparentModal: { presentation: 'transparentModal' },
} as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  frame: { outlineWidth: 0 },
});
