import axios, { isAxiosError, type AxiosError } from 'axios';

interface HttpRequest {
  base: string;
  path: string;
  method: 'GET' | 'POST';
  headers?: Record<string, string>;
  query?: Record<string, unknown>;
  body?: unknown;
}

export interface HttpReply {
  status: number;
  data: unknown;
}

/** A failed request, without the body of its reply. */
export interface HttpFailure {
  status: number | null;
  message: string;
  name?: string;
  code?: string;
}

export class HttpError extends Error {
  constructor(readonly failure: HttpFailure) {
    super(failure.message);
    this.name = 'HttpError';
  }
}

/** After this long nobody waits for an answer any more; it then counts as none. */
const TIME_LIMIT = { timeout: 60_000, timeoutErrorMessage: 'Network Error' };

/** Sends a request; any status from 200 to 299 resolves, everything else throws an `HttpError`. */
export async function send({
  base,
  path,
  method,
  headers,
  query,
  body,
}: HttpRequest): Promise<HttpReply> {
  // An empty base would reach the page's own server, which answers 200 with a page.
  if (!base) throw new HttpError({ status: null, message: 'Network Error', code: 'ERR_NO_BASE' });
  try {
    const { status, data } = await axios.request({
      baseURL: base,
      url: path,
      method,
      headers,
      params: query,
      data: body,
      ...TIME_LIMIT,
    });
    return { status, data };
  } catch (error) {
    throw new HttpError(toFailure(error));
  }
}

/** Posts a form to a service that is not the chain's: `onFailedReply` hears nothing of it. */
export async function postForm(
  address: string,
  fields: Record<string, string | undefined>,
): Promise<HttpReply> {
  const { status, data } = await axios.create().postForm(address, fields);
  return { status, data };
}

function toFailure(error: unknown): HttpFailure {
  if (!isAxiosError(error)) return { status: null, message: String(error) };
  const { response, message, name, code } = error;
  return { status: response?.status ?? null, message, name, code };
}

/** Runs `hook` on every reply that is a failure, before the request's own failure travels on. */
export function onFailedReply(hook: (status: number, body: unknown) => Promise<void> | void) {
  axios.interceptors.response.use(undefined, async (error: AxiosError) => {
    if (error.response) await hook(error.response.status, error.response.data);
    throw error;
  });
}
