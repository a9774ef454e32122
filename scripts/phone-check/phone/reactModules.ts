import type { Clock } from './clock';
import type { Line } from './line';
import type { Memory } from './memory';
import { withDefaults } from './withDefaults';

/** A common Android phone, and the smallest iPhone that gets updates. */
export const WINDOWS = {
  android: { width: 412, height: 915, scale: 2.625, fontScale: 1 },
  ios: { width: 375, height: 667, scale: 2, fontScale: 1 },
};

export type Platform = keyof typeof WINDOWS;
type Window = (typeof WINDOWS)[Platform];

type Callback = (...values: unknown[]) => void;

const constantsOf = (window: Window): Record<string, object> => ({
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    Version: 34,
    osVersion: '17',
    interfaceIdiom: 'phone',
  },
  DeviceInfo: { Dimensions: { window, screen: window }, isEdgeToEdge: true },
  I18nManager: { isRTL: false, localeIdentifier: 'en_US' },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, bottom: 24, left: 0, right: 0 },
      frame: { x: 0, y: 0, ...window },
    },
  },
});

/** Modules that only some builds carry: the app must do without them. */
const ABSENT = [
  'ExpoGo',
  'ExpoObserve',
  'EXDevLauncher',
  'NativePerformanceCxx',
  'NativeUnimoduleProxy',
];

/** Stands in for the modules that React Native and its libraries bring to a phone. */
export function makeReactModules(
  window: Window,
  clock: Clock,
  line: Line,
  { stored }: Memory,
  onError: (error: unknown) => void,
  opened: string[],
) {
  const constants = constantsOf(window);
  const links = { openURL: async (address: string) => void opened.push(address) };

  const own: Record<string, object> = {
    IntentAndroid: links,
    LinkingManager: links,
    NativeMicrotasksCxx: {
      queueMicrotask: (call: () => void) => void Promise.resolve().then(call).catch(onError),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (call: (deadline: object) => void) =>
        clock.add(() => call({ didTimeout: false, timeRemaining: () => 40 })),
      cancelIdleCallback: clock.remove,
    },
    ExceptionsManager: { reportException: onError },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    // The store of texts on the phone. Its library looks for it under several names, this one first.
    PlatformLocalStorage: {
      multiGet: (names: string[], done: Callback) =>
        done(
          null,
          names.map((name) => [name, stored.get(name) ?? null]),
        ),
      multiSet: (pairs: [string, string][], done: Callback) => {
        for (const [name, value] of pairs) stored.set(name, value);
        done(null);
      },
      multiRemove: (names: string[], done: Callback) => {
        for (const name of names) stored.delete(name);
        done(null);
      },
    },
    RNCNetInfo: { getCurrentState: async () => line.state() },
    DeviceEventManager: {
      invokeDefaultBackPressHandler: () => onError('The back key has closed the app.'),
    },
  };

  return withDefaults({} as Record<string, unknown>, (name) => {
    if (ABSENT.includes(name)) return null;
    // React Native takes its default for each flag that is missing here.
    if (name === 'NativeReactNativeFeatureFlagsCxx') return {};
    return withDefaults(
      { getConstants: () => constants[name] ?? {}, ...own[name] },
      () => async () => null,
    );
  });
}
