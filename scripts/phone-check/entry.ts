import '../../index';
import { goTo, navigationRef } from '@/navigation';
import * as routes from '@/navigation/routes';

const app = { goTo, navigationRef, routes };
export type App = typeof app;

/** The app's own way to open a route, for the check outside. */
Object.assign(globalThis, { app });
