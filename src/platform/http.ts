import { notStored } from './notStored';
import { logRequest } from './requestLog';
import { PATIENCE, withTimeLimit } from './timeLimit';

interface HttpRequest {
  base: string;
  path: string;
  method: 'GET' | 'POST';
  headers?: Record<string, string>;
  query?: Record<string, unknown>;
  body?: object;
  /** Told to the hooks: the request changes something. */
  isChange?: boolean;
  /** Told to the hooks: the caller itself tells the user of a refusal. */
  isQuiet?: boolean;
  /** The app goes on without an answer: the hooks hear of no failure. */
  isOptional?: boolean;
  /** In milliseconds: an answer that hasn't come whole by then counts as none. */
  timeLimit?: number;
  /** Tells when nobody waits for the answer any more. */
  signal?: AbortSignal;
}

export interface HttpReply {
  status: number;
  /** Read as JSON; a text where it is none. */
  data: unknown;
}

/** A failed request, without the body of its reply. */
export interface HttpFailure {
  status: number | null;
  message: string;
}

export class HttpError extends Error {
  constructor(readonly failure: HttpFailure) {
    super(failure.message);
    this.name = 'HttpError';
  }
}

type FailureHook = (
  status: number,
  body: unknown,
  request: Pick<HttpRequest, 'isChange' | 'isQuiet'>,
) => Promise<void> | void;

const TIME_LIMIT = 60_000;

/** A gateway has lost its patience with the service behind it, which may still do what it was asked. */
const GIVEN_UP = [408, 502, 504];

const failureHooks: FailureHook[] = [];

/** Runs `hook` on every reply that is a failure, before the request's own failure travels on. */
export function onFailedReply(hook: FailureHook) {
  failureHooks.push(hook);
}

/** Sends a request; any status from 200 to 299 resolves, everything else throws an `HttpError`. */
export async function send({
  base,
  path,
  method,
  headers,
  query,
  body,
  isChange,
  isQuiet,
  isOptional,
  timeLimit,
  signal,
}: HttpRequest): Promise<HttpReply> {
  // An empty base would reach the page's own server, which answers 200 with a page.
  if (!base) throw noAnswer();
  const address = addressOf(base, path, query);
  const finish = logRequest({ method, address, headers, body });

  const request = {
    method,
    signal,
    headers: headersOf({
      ...notStored,
      ...(body && { 'Content-Type': 'application/json' }),
      ...headers,
    }),
    body: body && JSON.stringify(body),
  };
  // A page asks again rather than wait for long. Changes and searches, which have a body, may take a minute.
  const patience = isChange || body ? TIME_LIMIT : PATIENCE;
  const reply = await exchange(address, request, patience, timeLimit).catch(() => {
    finish(null);
    throw noAnswer();
  });
  finish(reply.status, reply.data);

  if (GIVEN_UP.includes(reply.status)) throw noAnswer();
  if (reply.status >= 200 && reply.status < 300) return reply;
  if (!isOptional) {
    for (const hook of failureHooks) await hook(reply.status, reply.data, { isChange, isQuiet });
  }
  throw new HttpError({
    status: reply.status,
    message: `Request failed with status code ${reply.status}`,
  });
}

/** Posts a form to a service that is not the chain's: neither the log nor the hooks see it. */
export function postForm(address: string, fields: Record<string, string | undefined>) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value);
  return exchange(address, { method: 'POST', body: form }, PATIENCE);
}

/** An answer has to begin within the `patience`. The rest of a long one may take a slow line a minute more. */
async function exchange(
  address: string,
  request: RequestInit,
  patience: number,
  timeLimit = patience + TIME_LIMIT,
): Promise<HttpReply> {
  const line = new AbortController();
  const { signal } = line;
  const end = () => line.abort();
  if (request.signal?.aborted) end();
  request.signal?.addEventListener('abort', end);
  const answer = async () => {
    const asked = fetch(address, { ...request, cache: 'no-store', signal });
    const response = await withTimeLimit(asked, patience, 'No answer');
    return { response, text: await response.text() };
  };
  try {
    const { response, text } = await withTimeLimit(answer(), timeLimit, 'Half an answer');
    // Hotels and gateways send a page of their own in place of an answer, as if all were well.
    if (response.ok && /^\s*</.test(text)) throw new Error('A web page');
    return { status: response.status, data: parsed(text) };
  } catch (error) {
    // Phones send few requests at a time: one that nobody waits for any more would hold up the others.
    line.abort();
    throw error;
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // When the line breaks in the middle of an answer, Android gives what has come, and no failure.
    if (/^[[{"]/.test(text)) throw error;
    return text;
  }
}

/** Of names that differ in their case only, the last counts; `fetch` would send both values as one. */
function headersOf(fields: Record<string, string>) {
  const headers = new Headers();
  for (const [name, value] of Object.entries(fields)) headers.set(name, value);
  return headers;
}

function addressOf(base: string, path: string, query: Record<string, unknown> = {}) {
  const values = Object.entries(query).map(
    ([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`,
  );
  const address = `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  return values.length ? `${address}?${values.join('&')}` : address;
}

const noAnswer = () => new HttpError({ status: null, message: 'Network Error' });
