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

  return render(
    <View style={styles.fill}>
      {state.routes.map((route, index) => {
        const { navigation, options, render: renderScreen } = descriptors[route.key];
        return (
          <View
            key={route.key}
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

export const createStack = createNavigatorFactory(BrowserStack);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
});
