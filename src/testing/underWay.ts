import { act } from '@testing-library/react-native';

// The real one, also in tests that stop the clock.
const { setImmediate } = globalThis;
const underWay = new Set<Promise<unknown>>();

/** Keeps in mind which answers the services still owe. */
export function followAnswers(fetch: typeof globalThis.fetch): typeof fetch {
  return (address, request) => {
    const reply = fetch(address, request);
    const end = reply.then((answer) => answer.clone().text()).catch(() => {});
    underWay.add(end);
    void end.then(() => underWay.delete(end));
    return reply;
  };
}

/** Waits until the app has heard all answers, also those to what it asks next. */
export async function hearAnswers() {
  do {
    // At the end of each round the pages are drawn, and may ask for more.
    await act(async () => {
      await Promise.all(underWay);
      await new Promise(setImmediate);
    });
  } while (underWay.size > 0);
}
