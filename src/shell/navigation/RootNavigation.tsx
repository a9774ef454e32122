/*
 * Chooses the navigator for the current mode and puts it into the app's one navigation container,
 * inside the status bar, the tap guard and an error boundary. Work that needs navigation,
 * AppEvents, is mounted beside the container and only once the container is ready and the caller
 * says that the first screen stands.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { lazyView } from '@/components/core/lazyView';
import { goTo, navigationRef } from '@/navigation';
import type { RouteName } from '@/navigation/routes';
import { FORCE_UPGRADE_ROUTES, MAINTENANCE_ROUTES } from '@/navigation/routes';
import { offerTestHooks } from '@/platform/testHooks';
import { GuestStack } from './GuestStack';
import { RootStatusBar } from './RootStatusBar';
import { RouteStack } from './RouteStack';
import { ScreenBoundary } from './ScreenBoundary';
import { TapGuard } from './TapGuard';
import { useMode, type Mode } from './useMode';

// Runs when the module loads, before anything is rendered. The casts are needed because the hook's
// route and params aren't typed as this app's routes.
offerTestHooks((route, params) => goTo(route as RouteName, params as never));

const AppEvents = lazyView(() => import('../events/AppEvents'));
const SignedInTabs = lazyView(() => import('./SignedInTabs'));

/**
 * Keyed by Mode, so a new mode without a navigator doesn't compile. The functions are rendered as
 * components and must keep their identity between renders, or the whole navigator would remount.
 */
const NAVIGATORS: Record<Mode, () => React.JSX.Element> = {
  forceupgrade: () => <RouteStack routes={FORCE_UPGRADE_ROUTES} initialRouteName="ForceUpgrade" />,
  maintenance: () => <RouteStack routes={MAINTENANCE_ROUTES} initialRouteName="Maintenance" />,
  secured: () => <SignedInTabs />,
  guest: () => <GuestStack />,
};

interface Props {
  /** The first screen stands: the rest may begin. */
  isSettled: boolean;
}

/** One container; what fills it depends on whether the app may run and who is signed in. */
export function RootNavigation({ isSettled }: Props) {
  const mode = useMode();
  const [isReady, setIsReady] = useState(false);
  const Navigator = NAVIGATORS[mode];

  // The mode is also the boundary's key: a change of mode makes a new boundary, so a failure in
  // one mode isn't carried into the next.
  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        onReady={() => setIsReady(true)}
        documentTitle={{ enabled: false }}
      >
        <RootStatusBar>
          <TapGuard>
            <ScreenBoundary key={mode}>
              <Navigator />
            </ScreenBoundary>
          </TapGuard>
        </RootStatusBar>
      </NavigationContainer>
      {isReady && isSettled && <AppEvents />}
    </>
  );
}
