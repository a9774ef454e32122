import { IS_NON_PROD_RELEASE } from './build';

/**
 * Lets a test do and see what a page can't: `globalThis.testHooks`, only in builds for testers.
 * The shell hands in the way to open a route.
 */
export async function offerTestHooks(go: (route: string, parameters?: object) => void) {
  if (!IS_NON_PROD_RELEASE) return;
  const { members } = await import('./testHookMembers.web');
  Object.assign(globalThis, { testHooks: { go, ...members } });
}
