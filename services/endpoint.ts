import type { Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Account } from './data/accounts';
import type { Client } from './data/clients';
import type { State } from './state';

/** Answers one request: a `Response` goes out as it is, everything else as JSON. */
type Endpoint = (c: Context) => unknown;

/** Endpoints by method and path, spelt as in the app's own catalogue. */
export type Endpoints = Record<`${'GET' | 'POST'} ${string}`, Endpoint>;

export function mount(app: Hono, prefix: string, endpoints: Endpoints) {
  for (const [name, answer] of Object.entries(endpoints)) {
    const [method, path] = name.split(' ');
    app.on(method, `${prefix}/${path}`.toLowerCase(), async (c) => {
      const reply = await answer(c);
      return reply instanceof Response ? reply : c.json(reply);
    });
  }
}

/** The path as endpoints are found: any case, doubled and closing slashes forgiven. */
export function plainPath(request: Request) {
  const path = new URL(request.url).pathname.toLowerCase().replace(/\/{2,}/g, '/');
  return path.length > 1 ? path.replace(/\/$/, '') : path;
}

export function refuse(status: 400 | 401 | 403 | 404, message: string): never {
  throw new HTTPException(status, { message });
}

export interface SignedIn {
  account: Account;
  client: Client;
}

/** An endpoint for clients only. A missing or expired sign-in is the one reason for a 401. */
export function signedIn(state: State, answer: (c: Context, who: SignedIn) => unknown): Endpoint {
  return (c) => answer(c, whoAsks(c, state) ?? refuse(401, 'Please sign in.'));
}

/** An endpoint for clients and guests alike, which still answers an expired sign-in with 401. */
export function forAnyone(
  state: State,
  answer: (c: Context, who: SignedIn | undefined) => unknown,
): Endpoint {
  return (c) => answer(c, c.req.header('Authorization') ? whoAsks(c, state) : undefined);
}

function whoAsks(c: Context, state: State): SignedIn | undefined {
  const token = bearer(c);
  if (!token) return undefined;
  const session = state.sessions.find(({ Token }) => Token === token);
  const account = state.accounts.find(({ userName }) => userName === session?.UserName);
  const client = state.clients.find(({ ClientID }) => ClientID === account?.clientId);
  if (!session || !account || !client) refuse(401, 'The sign-in has expired.');

  if (c.req.header('Key') !== session.Key) refuse(403, 'The header "Key" is wrong.');
  const userName = c.req.header('userName');
  if (userName && plainName(userName) !== account.userName) {
    refuse(403, 'The header "userName" is wrong.');
  }
  const clientId = c.req.query('clientId') ?? c.req.query('clientid') ?? client.ClientID;
  if (!same(clientId, client.ClientID)) refuse(403, 'That is another client.');
  return { account, client };
}

/** For the gateways, which look at a subscription key too. */
export function withSubscription(
  key: string,
  isKnown: (token: string) => boolean,
  answer: Endpoint,
): Endpoint {
  return (c) => {
    if (c.req.header('Ocp-Apim-Subscription-Key') !== key) refuse(403, 'Wrong subscription key.');
    if (!isKnown(bearer(c))) refuse(401, 'The sign-in has expired.');
    return answer(c);
  };
}

const bearer = (c: Context) => c.req.header('Authorization')?.replace(/^Bearer\s*/i, '') ?? '';

/** A user name without its domain. */
export const plainName = (userName = '') => userName.trim().replace(/^extranet\\/i, '');

/** Ids and names are compared without regard to case. */
export const same = (a: unknown, b: unknown) => String(a).toLowerCase() === String(b).toLowerCase();

/** The address that the request came to; every address in a reply is built from it. */
export const origin = (c: Context) => new URL(c.req.url).origin;
