/** Names that engine and libraries ask for to learn what kind of value this is. */
const QUESTIONS = ['then', 'toJSON', '__esModule'];

/** An object that has everything: what it doesn't hold itself is made when first asked for. */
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
