import '../../index';
import { goTo, navigationRef } from '@/navigation';
import * as routes from '@/navigation/routes';

const app = { goTo, navigationRef, routes };
export type App = typeof app;

/** Lets the check, which runs outside of the app, open routes as the app itself does. */
Object.assign(globalThis, { app });
