import type { Clock } from './clock';
import { SharedObject } from './expoObjects';
import type { Line } from './line';

/** What the phones' `fetch` is made of. */
export function fetchModule(clock: Clock, line: Line) {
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
      this.response.reply = await line.send(url, { ...init, body: body as BodyInit });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}
