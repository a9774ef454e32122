import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from './routes';

/** The root container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Starts the signed-in tabs over at the first one. */
export async function resetToPetStack() {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'PetStack' }] }));
}
