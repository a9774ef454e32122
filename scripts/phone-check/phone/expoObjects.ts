type Listener = (...values: unknown[]) => void;

/** What Expo's native modules and their objects are made from. */
export class EventEmitter {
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

export class NativeModule extends EventEmitter {
  /** Older libraries tell a native module by this field. */
  __expo_module_name__ = 'native';
}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}
