import type { RouteName } from '@/navigation/routes';
import { GUEST_ROUTES } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import { RouteStack } from './RouteStack';

/** Everything that somebody who isn't signed in may reach. */
export function GuestStack() {
  const isSplashDone = useAppSelector((state) => state.APP_REDUCER.IS_SPLASH_LOADED);
  const isLoggedOut = useAppSelector((state) => state.APP_REDUCER.IS_LOGGED_OUT);
  const isOnboarded = useAppSelector((state) => state.PERSIST_REDUCER.onBoardinDone);

  const initialRoute = (): RouteName => {
    if (!isSplashDone) return 'Splashscreen';
    return isLoggedOut || isOnboarded ? 'Login' : 'OnBoardingScreen';
  };

  const isDue = { splash: !isSplashDone, onboarding: isSplashDone && !isOnboarded };

  return (
    <RouteStack
      // A navigator reads its first route once; after the splash it has to choose again.
      key={`${isSplashDone}`}
      routes={GUEST_ROUTES.filter(({ only }) => !only || isDue[only])}
      initialRouteName={initialRoute()}
    />
  );
}
