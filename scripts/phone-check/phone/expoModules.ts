/*
 * Builds the `expo` object that the bundle finds in place of the native one: base classes and
 * modules by name. Modules with behaviour of their own are listed in `own`, backed by the phone's
 * clock, line and memory. For other names a bare `NativeModule` is made, whose members
 * `makeMember` derives from their names alone.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { Clock } from './clock';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoObjects';
import { fetchModule } from './fetchModule';
import { fileModule } from './fileModule';
import type { Line } from './line';
import type { Memory } from './memory';
import { granted, refused } from './permissions';
import { withDefaults } from './withDefaults';

/** A photo that takes any form. */
const photo = {
  // Gives itself back, so that edits can be chained in any number and order before `renderAsync`.
  crop: () => photo,
  resize: () => photo,
  renderAsync: async () => ({
    width: 1200,
    height: 900,
    saveAsync: async () => ({ uri: 'file:///cache/photo.jpg', base64: btoa('photo') }),
  }),
};

/** Stands in for Expo's native modules. `special` are those that do more than give a fixed answer. */
export function makeExpo(
  clock: Clock,
  line: Line,
  memory: Memory,
  special: Record<string, object>,
) {
  const { secrets } = memory;

  // `special` is spread last, so its modules replace those of the same name here.
  const own: Record<string, object> = {
    ExpoFetchModule: fetchModule(clock, line),
    ExpoSecureStore: {
      getValueWithKeyAsync: async (name: string) => secrets.get(name) ?? null,
      // The value comes before the name here, unlike in a `Map`.
      setValueWithKeyAsync: async (value: string, name: string) => void secrets.set(name, value),
      deleteValueWithKeyAsync: async (name: string) => void secrets.delete(name),
    },
    ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExponentConstants: { executionEnvironment: 'standalone', manifest: { name: 'Lorvane' } },
    ExpoLocation: {
      getForegroundPermissionsAsync: refused,
      requestForegroundPermissionsAsync: refused,
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: refused,
      requestPermissionsAsync: refused,
    },
    ExpoCamera: {
      getCameraPermissionsAsync: granted,
      getMicrophonePermissionsAsync: granted,
      requestCameraPermissionsAsync: granted,
      requestMicrophonePermissionsAsync: granted,
    },
    ExpoCalendar: { getCalendarPermissionsAsync: refused },
    ExpoImageManipulator: { manipulate: () => photo },
    ExpoLocalAuthentication: { hasHardwareAsync: async () => false },
    ExpoUpdates: { isEnabled: false },
    FileSystem: fileModule(clock, line, memory),
    ...special,
  };

  // Keys without a value, set apart from the names that the function below turns into modules.
  const absent = { ExpoGo: undefined, ExpoObserve: undefined, NativeModulesProxy: undefined };
  const modules = withDefaults(absent, (name) => {
    // An instance is used as it is, because `Object.assign` would copy its own fields but lose the
    // methods of its class. For an unknown name `module` is undefined, and the assignment adds
    // nothing.
    const module = own[name];
    return withDefaults(
      module instanceof NativeModule ? module : Object.assign(new NativeModule(), module),
      makeMember,
    );
  });
  return {
    modules,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}

/**
 * A name that ends in `Async` gives a function that resolves to null, and this is tested first.
 * Another name with a capital gives a new subclass of `SharedObject`, fit for `new` or `extends`.
 * The rest, such as `isEnabled`, stay undefined.
 */
function makeMember(name: string) {
  if (name.endsWith('Async')) return async () => null;
  if (/^[A-Z]/.test(name)) return class extends SharedObject {};
}
