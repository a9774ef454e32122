/** The engine and the libraries ask for these names to learn what kind of value they have. */
const QUESTIONS = ['then', 'toJSON', '__esModule'];

/** An object that has every member: the missing ones are made when they are first asked for. */
export function withDefaults<T extends object>(own: T, make: (name: string) => unknown): T {
  return new Proxy(own, {
    get(target, name) {
      if (name in target || typeof name === 'symbol' || QUESTIONS.includes(name)) {
        return Reflect.get(target, name);
      }
      const value = make(name);
      Reflect.set(target, name, value);
      return value;
    },
  });
}
