import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
import { plainPath } from './endpoint';
import type { State } from './state';

const allowed = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  // "*" would not cover "Authorization".
  'Access-Control-Allow-Headers':
    'Accept, Authorization, Key, userName, ClientID, Content-Type, X-Requested-With, Ocp-Apim-Subscription-Key',
  'Access-Control-Max-Age': '600',
};

/**
 * Adds the CORS headers to every reply, failures too: without them a browser hides the status from the app.
 */
export const allowBrowsers: MiddlewareHandler = async (c, next) => {
  if (c.req.method === 'OPTIONS') return c.body(null, 204, allowed);
  await next();
  for (const [name, value] of Object.entries(allowed)) c.header(name, value);
};

export const logRequests =
  (state: State): MiddlewareHandler =>
  async (c, next) => {
    // What was asked before the list is emptied is no part of the new one.
    const { requests } = state.switches;
    const text = await c.req.text();
    await next();
    if (isSwitch(c)) return;
    requests.push({
      method: c.req.method,
      path: new URL(c.req.url).pathname,
      query: c.req.query(),
      headers: c.req.header(),
      body: parse(text),
      status: c.res.status,
    });
  };

/** Delays, prepared replies and maintenance, as the switches say. */
export const obeySwitches =
  (state: State): MiddlewareHandler =>
  async (c, next) => {
    if (isSwitch(c)) return next();
    const address = c.req.url.toLowerCase();
    // Taken at once: what waits out a delay must not take the reply that the next test prepares.
    const prepared = takeFrom(state.switches.replies, address);
    const [, delay = 0] =
      [...state.switches.delays].find(([piece]) => address.includes(piece)) ?? [];
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));

    if (prepared) {
      const { status = 200, body = { Message: 'As the test wished.' } } = prepared;
      return new Response(JSON.stringify(body), {
        status,
        headers: { 'Content-Type': 'application/json' },
      });
    }

    const { isUnderMaintenance } = state.switches;
    const isDown = /^\/down\//.test(plainPath(c.req.raw));
    const isService = /^\/(api|svx|vcare)\//.test(plainPath(c.req.raw));
    if (isDown || (isUnderMaintenance && isService)) return c.text('The dog ate our website', 503);

    const broken = takeFrom(state.switches.lines, address);
    if (broken?.after) setTimeout(next, broken.after);
    else if (broken?.arrives !== false) await next();
    else state.switches.swallowed.push(next);
    if (!broken) return;
    if (broken.status) {
      c.res = new Response('The service takes too long.', { status: broken.status });
      return;
    }
    const { outgoing } = c.env;
    if (broken.isSilent) outgoing.destroy();
    // The line breaks in the middle of an answer: without a byte, a browser would ask again by itself.
    else outgoing.writeHead(200, { 'Content-Length': 2 }).write('{', () => outgoing.destroy());
    c.res = RESPONSE_ALREADY_SENT;
  };

/** Finds the switch that is set for an address, and counts this use of it. */
function takeFrom<Switch extends { path: string; times?: number }>(
  switches: Switch[],
  address: string,
) {
  const index = switches.findIndex(({ path }) => address.includes(path.toLowerCase()));
  if (index < 0) return undefined;
  const found = switches[index];
  found.times = (found.times ?? 1) - 1;
  if (found.times <= 0) switches.splice(index, 1);
  return found;
}

const isSwitch = (c: Context) => plainPath(c.req.raw).startsWith('/testing/');

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
