import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { takeAwayWhatPhonesLack } from '../../../src/testing/phoneEngine';
import { TODAY } from '../../../src/testing/today';
import type { App } from '../entry';
import { makeAlerts } from './alerts';
import { makeClock } from './clock';
import { makeExpo } from './expoModules';
import { makeLine, type TellApp } from './line';
import { makeMemory } from './memory';
import { nitro } from './nitro';
import { PushModule } from './pushModule';
import { makeReactModules, WINDOWS, type Platform } from './reactModules';
import { makeSystemSheets } from './systemSheets';
import { makeScreen } from './views';
import { makeWindows } from './windows';

const LINES = 4;

interface Start {
  platform: Platform;
  bundle: string;
  services: { url: string };
  /** What an earlier start of the app has left on the phone. */
  memory?: ReturnType<typeof makeMemory>;
  faults?: string[];
  time?: number;
  /** The push message whose press starts the app. */
  launch?: object;
}

/** Starts a bundle as a phone would, with stand-ins for the phone's native side. */
export async function startPhone(start: Start) {
  const {
    platform,
    bundle,
    services,
    memory = makeMemory(),
    faults = [],
    time = TODAY,
    launch,
  } = start;
  const isIphone = platform === 'ios';
  const window = WINDOWS[platform];
  const onError = (error: unknown) => void faults.push(describe(error));
  // An error that nobody catches belongs to the phone that was started last.
  process.removeAllListeners('unhandledRejection').on('unhandledRejection', onError);

  const clock = makeClock(time, onError);
  const tellApp: TellApp = (event, value) =>
    modulesOfApp.RCTDeviceEventEmitter().emit(event, value);
  const line = makeLine(clock, services, tellApp);
  const screen = makeScreen(window, (views) => windows.update(views));
  const windows = makeWindows(isIphone, clock.add, onError, screen.send);
  const system = makeSystemSheets(isIphone, windows.showOfSystem, tellApp);
  const alerts = makeAlerts();
  const push = new PushModule(launch);
  const opened: string[] = [];
  const modules = makeReactModules(window, clock, line, memory, onError, opened);
  const modulesOfApp: Record<string, () => ModuleOfApp> = {};

  const scope = createContext({
    ...clock.globals,
    btoa,
    atob,
    TextEncoder,
    expo: makeExpo(clock, line, memory, { ...system.modules, ExpoNotificationsEmitter: push }),
    nativeFabricUIManager: screen.manager,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name: string) => modules[name],
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => ModuleOfApp) =>
      (modulesOfApp[name] = make),
    // react-native-screens looks for its own view here.
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
    __nativeComponentRegistry__hasComponent: () => true,
  });
  modules.AlertManager = alerts.module;
  // react-native-nitro-modules calls `install`, and looks for everything else in a global variable.
  modules.NitroModules = { install: () => void (scope.NitroModulesProxy = nitro) };
  takeAwayWhatPhonesLack(runInContext('globalThis', scope));
  runInContext(readFileSync(bundle, 'utf8'), scope, { filename: bundle });
  modulesOfApp
    .AppRegistry()
    .runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });

  return {
    app: scope.app as App,
    isIphone,
    window,
    faults,
    opened,
    services,
    line,
    push,
    tellApp,
    pass: clock.pass,
    send: screen.send,
    inFront: () => (alerts.isShown() ? [] : windows.inFront()),
    pressAlert: alerts.press,
    sheet: windows.sheet,
    /** Everything that is drawn, also below other pages. */
    root: windows.root,
    shownBySystem: system.shown,
    dropSystemSheet: system.dropNext,
    /** Ends the app and starts it anew, with what the phone has kept. */
    restart: (launch?: object) =>
      startPhone({ ...start, memory, faults, time: clock.time(), launch }),
  };
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;

interface ModuleOfApp {
  runApplication(name: string, options: object): void;
  emit(event: string, value: unknown): void;
}

/** What threw, and where; React Native hands its errors on as records. */
function describe(error: unknown) {
  const { stack, extraData } = error as { stack?: unknown; extraData?: { rawStack?: string } };
  const text = extraData?.rawStack ?? (typeof stack === 'string' ? stack : String(error));
  return text.split('\n').slice(0, LINES).join('\n');
}
