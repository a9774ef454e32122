/*
 * Supplies the request and response classes beneath the phones' `fetch`. `start` waits for a free
 * place, sends over the line and stores the reply in the response, whose getters read it from
 * there. The places are shared by all requests of one module.
 */
import type { Clock } from './clock';
import { SharedObject } from './expoObjects';
import type { Line } from './line';

/** A phone sends so many requests at a time to one host; the others wait until one has ended. */
const AT_A_TIME = 5;

/** What the phones' `fetch` is made of. */
export function fetchModule(clock: Clock, line: Line) {
  const waiting: (() => void)[] = [];
  let running = 0;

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
    cancel = () => {};
    /**
     * Runs after the field above and replaces its empty `cancel` with one that settles this
     * promise.
     */
    private cancelled = new Promise<undefined>(
      (resolve) => (this.cancel = () => resolve(undefined)),
    );
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      init: { method: string; headers: [string, string][] },
      body?: Uint8Array,
    ) {
      // A request that waited doesn't raise `running`: it inherits the place of the one that
      // ended.
      if (running === AT_A_TIME) await new Promise<void>((resolve) => waiting.push(resolve));
      else running++;
      try {
        const answer = line.send(url, { ...init, body: body as BodyInit });
        this.response.reply = await Promise.race([answer, this.cancelled]);
        if (!this.response.reply) throw new Error('Canceled');
      } finally {
        // With 5 running and 2 waiting, one end leaves 5 running and 1 waiting.
        const next = waiting.shift();
        if (next) next();
        else running--;
      }
    }
  }
  return { NativeRequest, NativeResponse };
}
