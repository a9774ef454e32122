import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName } from './routeName';
import type { RouteParams } from './routes';

/** The root container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Starts the signed-in tabs over at the first one. */
export async function resetToPetStack() {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'PetStack' }] }));
}

/**
 * Leaves a guest's steps for the sign-in page, with nothing else to go back to; `above` opens over it.
 * What was typed there stays.
 */
export function resetToLogin(...above: RouteName[]) {
  if (!navigationRef.isReady()) return;
  const login = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Login');
  const routes = [
    { ...login, name: 'Login', state: undefined },
    ...above.map((name) => ({ name })),
  ];
  navigationRef.dispatch(CommonActions.reset({ index: above.length, routes }));
}
