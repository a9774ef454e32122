import { format } from 'node:util';

const printed: Error[] = [];
const expected: string[] = [];

for (const kind of ['error', 'warn', 'log', 'info'] as const) {
  const show = console[kind];
  console[kind] = function print(...values: unknown[]) {
    // It tells of the test, not of the app, and comes only when the machine is busy enough.
    if (format(...values).includes('not wrapped in act(')) return show(...values);
    const line = new Error(`Nobody expected this to be printed: ${format(...values)}`);
    // Jest then shows who printed it.
    Error.captureStackTrace(line, print);
    printed.push(line);
  };
}

/** Names what a test wants to be printed, such as a failure: `expectPrinted('Error adding pet')`. */
export function expectPrinted(text: string) {
  expected.push(text);
}

// The screens of a test that is over are taken away a moment later. Until then things may still reach them.
beforeEach(() => watchUpdates(true));
afterEach(() => watchUpdates(false));
const watchUpdates = (isWatched: boolean) =>
  void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: isWatched });

/** A test that prints anything else fails: nobody would find a new warning among old ones. */
function check() {
  const texts = expected.splice(0);
  const lines = printed.splice(0);
  const surprise = lines.find(({ message }) => !texts.some((text) => message.includes(text)));
  if (surprise) throw surprise;
  const missing = texts.find((text) => !lines.some(({ message }) => message.includes(text)));
  if (missing) throw new Error(`Nothing printed "${missing}".`);
}
afterEach(check);
afterAll(check);
