import { BUILT_IN_SERVICES } from '../../../e2e/app';
import type { Clock } from './clock';

/**
 * The phone's line to the services. The phone's time stands still until they answer, so their own switch
 * "delay" has no effect here: the line has one. Lost and refused requests are up to their switches.
 */
export function makeLine(clock: Clock, services: { url: string }, tellApp: TellApp) {
  const delays = new Map<string, number>();
  let isUp = true;

  const state = () => ({
    type: isUp ? 'wifi' : 'none',
    isConnected: isUp,
    isInternetReachable: isUp,
    details: {},
  });

  function set(up: boolean) {
    isUp = up;
    tellApp('netInfo.networkStatusDidChange', state());
  }

  async function send(address: string, request: RequestInit) {
    if (!isUp) throw new Error('No connection');
    const url = address.replace(BUILT_IN_SERVICES, services.url);
    const reply = await clock.waitFor(fetch(url, request));
    const [, delay = 0] = [...delays].find(([path]) => address.includes(path)) ?? [];
    if (delay) await new Promise<void>((resolve) => clock.add(resolve, delay));
    if (!isUp) throw new Error('The connection was lost');
    return reply;
  }

  return {
    state,
    send,
    /** From now on, answers from addresses with this piece come so much later; 0 ends that. */
    delay: (path: string, milliseconds: number) => void delays.set(path, milliseconds),
    cut: () => set(false),
    mend: () => set(true),
  };
}

export type Line = ReturnType<typeof makeLine>;
export type TellApp = (event: string, value?: unknown) => void;
