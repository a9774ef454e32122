/** Names whose values open an account: passwords, tokens, codes sent to the user, keys of services. */
const SECRET =
  /password|passcode|token|secret|authorization|authcode|securitycode|subscri|(^|_)key$/i;

const MASKED = '•••';

/** Copies a value for a log with its secrets struck out, those in addresses too. */
export function mask(value: unknown): unknown {
  if (typeof value === 'string') {
    return value.replace(/([?&]([^=&\s]+)=)[^&\s]*/g, (pair, start, name) =>
      SECRET.test(name) ? start + MASKED : pair,
    );
  }
  if (Array.isArray(value)) return value.map(mask);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, SECRET.test(name) ? MASKED : mask(inner)]),
  );
}
