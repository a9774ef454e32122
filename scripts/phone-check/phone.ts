import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { takeAwayWhatPhonesLack } from '../../src/testing/phoneEngine';
import { makeClock } from './clock';
import type { App } from './entry';
import { makeExpo } from './expoModules';
import { nitro } from './nitro';
import { makeReactModules, WINDOW } from './reactModules';
import { makeScreen } from './views';

const LINES = 4;

/** Starts a bundle as a phone would, with stand-ins for the phone's native side. */
export async function startPhone(bundle: string, sendRequest: typeof fetch) {
  const faults: string[] = [];
  const onError = (error: unknown) => void faults.push(describe(error));
  // What nobody catches comes from the phone that runs now.
  process.removeAllListeners('unhandledRejection').on('unhandledRejection', onError);

  const clock = makeClock(onError);
  const screen = makeScreen(WINDOW, clock.add);
  const opened: string[] = [];
  const modules = makeReactModules(clock, onError, opened);
  const starters: Record<string, () => { runApplication(name: string, options: object): void }> =
    {};

  const scope = createContext({
    ...clock.globals,
    btoa,
    atob,
    TextEncoder,
    expo: makeExpo(clock, sendRequest),
    nativeFabricUIManager: screen.manager,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name],
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: (typeof starters)[string]) =>
      (starters[name] = make),
    // react-native-screens looks for its own view here.
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
    __nativeComponentRegistry__hasComponent: () => true,
  });
  // Its package looks for the rest here, once it has asked for this.
  modules.NitroModules = { install: () => void (scope.NitroModulesProxy = nitro) };
  takeAwayWhatPhonesLack(runInContext('globalThis', scope));
  runInContext(readFileSync(bundle, 'utf8'), scope, { filename: bundle });
  starters.AppRegistry().runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });

  return { ...screen, app: scope.app as App, faults, opened, pass: clock.pass };
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;

/** What threw, and where; React Native hands its errors on as records. */
function describe(error: unknown) {
  const { stack, extraData } = error as { stack?: unknown; extraData?: { rawStack?: string } };
  const text = extraData?.rawStack ?? (typeof stack === 'string' ? stack : String(error));
  return text.split('\n').slice(0, LINES).join('\n');
}
