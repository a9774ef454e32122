import { randomFillSync, randomUUID } from 'node:crypto';
import type { Clock } from './clock';
import { withDefaults } from './withDefaults';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const all = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, all.add(listener));
    return { remove: () => all.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    this.listeners.get(name)?.forEach((listener) => listener(...values));
  }
}

class NativeModule extends EventEmitter {}

class SharedObject extends EventEmitter {
  release() {}
}

class SharedRef extends SharedObject {}

const refused = async () => ({ status: 'denied', granted: false, canAskAgain: true });

/** Stands in for what Expo brings to a phone. */
export function makeExpo(clock: Clock, sendRequest: typeof fetch) {
  const secrets = new Map<string, string>();

  const own: Record<string, object> = {
    ExpoFetchModule: fetchModule(clock, sendRequest),
    ExpoSecureStore: {
      getValueWithKeyAsync: async (name: string) => secrets.get(name) ?? null,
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
      getCameraPermissionsAsync: refused,
      getMicrophonePermissionsAsync: refused,
      requestCameraPermissionsAsync: refused,
      requestMicrophonePermissionsAsync: refused,
    },
    ExpoCalendar: { getCalendarPermissionsAsync: refused },
    ExpoLocalAuthentication: { hasHardwareAsync: async () => false },
    ExpoUpdates: { isEnabled: false },
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
      FileSystemFile: AbsentFile,
      FileSystemDirectory: AbsentFile,
    },
  };

  const absent = { ExpoGo: undefined, ExpoObserve: undefined, NativeModulesProxy: undefined };
  const modules = withDefaults(absent, (name) =>
    withDefaults(Object.assign(new NativeModule(), own[name]), makeMember),
  );
  return {
    modules,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}

function makeMember(name: string) {
  if (name.endsWith('Async')) return async () => null;
  if (/^[A-Z]/.test(name)) return class extends SharedObject {};
}

class AbsentFile extends SharedObject {
  exists = false;
  constructor(readonly uri: string) {
    super();
  }
  validatePath() {}
  create() {}
  write() {}
  delete() {}
  listAsRecords() {
    return [];
  }
}

/** What the phones' `fetch` is made of. */
function fetchModule(clock: Clock, sendRequest: typeof fetch) {
  class NativeResponse extends SharedObject {
    reply?: Response;
    get status() {
      return this.reply?.status;
    }
    get _rawHeaders() {
      return [...(this.reply?.headers ?? [])];
    }
    text() {
      return clock.waitFor(this.reply!.text());
    }
  }

  class NativeRequest extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      init: { method: string; headers: [string, string][] },
      body?: Uint8Array,
    ) {
      this.response.reply = await clock.waitFor(
        sendRequest(url, { ...init, body: body as BodyInit }),
      );
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}
