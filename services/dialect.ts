import type { MiddlewareHandler } from 'hono';
import { isGuid } from '@/foundation/rules/ids';
import { plainPath } from './endpoint';
import type { State } from './state';

/**
 * The chain's services say the same in more than one way. While the switch is on, an answer has null for an
 * empty list and a missing text, the year 1 for no date, and ids in capitals where it is about appointments.
 */
export const speakDialect =
  (state: State): MiddlewareHandler =>
  async (c, next) => {
    await next();
    const isData = c.res.headers.get('Content-Type')?.includes('json');
    const path = plainPath(c.req.raw);
    if (!state.switches.hasDialect || !isData || !path.startsWith('/api/')) return;
    const answer: unknown = await c.res.json();
    const hasCapitals = path.includes('appointments');
    c.res = new Response(JSON.stringify(answer, write(hasCapitals)), c.res);
  };

const write =
  (hasCapitals: boolean) =>
  (name: string, value: unknown): unknown => {
    // The answer as a whole has no name: an empty list stays one.
    if (!name) return value;
    const isNothing = value === '' || value === null;
    if (isNothing && /date|birthday|lastvisit/i.test(name)) return '0001-01-01T00:00:00';
    if (value === '' || (Array.isArray(value) && value.length === 0)) return null;
    return hasCapitals && typeof value === 'string' && isGuid(value) ? value.toUpperCase() : value;
  };
