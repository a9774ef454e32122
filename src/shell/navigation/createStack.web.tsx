import {
  createNavigatorFactory,
  NavigationProvider,
  StackRouter,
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
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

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
  const front = state.routes[state.index];
  useEscape(isSeeThrough(front) ? descriptors[front.key].navigation.goBack : undefined);

  return render(
    <View style={styles.fill}>
      {state.routes.map((route, index) => {
        const { navigation, options, render: renderScreen } = descriptors[route.key];
        return (
          <View
            key={route.key}
            ref={(page) => {
              // A page that still shows behind another is out of reach, for the keyboard too.
              if (page) (page as unknown as HTMLElement).inert = index !== state.index;
            }}
            style={[StyleSheet.absoluteFill, index < lowestSeen && styles.hidden]}
            aria-hidden={index !== state.index}
          >
            {options.headerShown && (
              <NavigationProvider route={route} navigation={navigation}>
                {options.header?.({ navigation, options, route })}
              </NavigationProvider>
            )}
            <View style={[styles.fill, !isSeeThrough(route) && options.contentStyle]}>
              {renderScreen()}
            </View>
          </View>
        );
      })}
    </View>,
  );
}

/** The key that closes a sheet also closes a page that looks like one. */
function useEscape(close: (() => void) | undefined) {
  useEffect(() => {
    const listen = ({ key }: KeyboardEvent) => key === 'Escape' && close?.();
    if (close) document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [close]);
}

export const createStack = createNavigatorFactory(BrowserStack);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
});
