/*
 * Turns a table of routes into a native stack. Each route's component is looked up in the screen
 * registry, and each page is wrapped from the inside out in the caller's frame, a ScreenBoundary
 * and the note whether a tab bar lies over it. Options are layered: the defaults here, then the
 * caller's options, then those of the route's row and last routeOptions.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { UnderTabBar } from '@/components/containers/useLowerEdge';
import { LRVHeader } from '@/components/core/LRVHeader';
import { EXECLUDE_BOTTOM_NAV } from '@/foundation/tables/navigation';
import { isTablet } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { TAB_STACKS, type Route, type RouteName, type RouteParams } from '@/navigation/routes';
import { screenNamed } from '../screenRegistry';
import { createStack, presentations } from './createStack';
import { ScreenBoundary } from './ScreenBoundary';

const Stack = createStack<RouteParams>();

/**
 * Callers such as GuestStack may pass a filtered table; initialRouteName should be among the
 * routes that are left.
 */
interface RouteStackProps {
  routes: readonly Route<RouteName>[];
  initialRouteName: RouteName;
  /** Options of every route, below a route's own. */
  options?: NativeStackNavigationOptions;
  /** What stands around each page, below its header. */
  frame?: (page: { children: ReactElement; route: { params?: object } }) => ReactElement;
  /** Options of single routes, above all others. */
  routeOptions?: { [name in RouteName]?: NativeStackNavigationOptions };
}

/** A stack made from a route table. */
export function RouteStack({
  routes,
  initialRouteName,
  options,
  frame = ({ children }) => children,
  routeOptions = {},
}: RouteStackProps) {
  // Compares by identity: only the very arrays held in TAB_STACKS count. A copied or filtered
  // table is treated as a stack without a tab bar, even if its routes are the same.
  const hasTabBar = Object.values<typeof routes>(TAB_STACKS).includes(routes);

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        headerShown: false,
        // The app is upright by its manifest; a tablet's screens may turn.
        orientation: isTablet ? 'default' : undefined,
        // Comes into play only for routes whose row sets header, as the others keep headerShown
        // false.
        header: (props) => <LRVHeader {...props} />,
        contentStyle: { backgroundColor: Theme.colors.background.secondary },
        ...options,
      }}
      screenLayout={(page) => (
        <UnderTabBar value={hasTabBar && !EXECLUDE_BOTTOM_NAV.has(page.route.name)}>
          <ScreenBoundary>{frame(page)}</ScreenBoundary>
        </UnderTabBar>
      )}
    >
      {routes.map((route) => (
        <Stack.Screen
          key={route.name}
          name={route.name}
          component={screenNamed(route.component ?? route.name)}
          initialParams={route.initialParams}
          options={{ ...optionsOf(route), ...routeOptions[route.name] }}
        />
      ))}
    </Stack.Navigator>
  );
}

/**
 * Later entries win: a presentation may replace the title or headerShown, and swipe turns the
 * gesture on whatever the presentation says. Without swipe the gesture is left unset, so options
 * from further out still apply. headerShown is set for each route, so the caller's stack-wide
 * value for it has no effect.
 */
function optionsOf({ title, header, presentation, swipe }: Route): NativeStackNavigationOptions {
  return {
    title,
    headerShown: !!header,
    ...(presentation && presentations[presentation]),
    ...(swipe && { gestureEnabled: true }),
  };
}
