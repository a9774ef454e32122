import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from './routes';

/** The root container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
