import { getConfig } from '@/foundation/config';
import type { Endpoint } from '@/foundation/tables/endpoints';
import { constants, INTERNET_OFFLINE_MESSAGE } from '@/foundation/tables/messages';
import { HttpError, send, type HttpFailure, type HttpReply } from '@/platform/http';
import { isConnected } from '@/platform/networkState';
import { startHttpMetric } from '@/platform/performance';
import { setToast } from '../app/appSlice';
import { connectedStore } from './connection';
import { endRefusedSignIn } from './endRefusedSignIn';
import { installFailureHook } from './failureHook';
import { getSecureHeader } from './headers';
import { changeSeen } from './openChanges';

export interface ApiArguments {
  /** Used in place of the main service's address. */
  baseUrl?: string;
  url: Endpoint;
  headers?: Record<string, string>;
  /** Query values. None may be null or missing. */
  params?: Record<string, unknown>;
  /** The body; it goes out alone, without query. */
  data?: object;
  /** The request changes something. If the sign-in has expired, the login page says that nothing was saved. */
  isChange?: boolean;
  /** A failure opens no error sheet: the caller tells of it. A refusal may still sign the client out. */
  isQuiet?: boolean;
  /** So many milliseconds an answer is waited for. Not for changes: only a question can be asked again. */
  timeLimit?: number;
  /** Ends a question that nobody waits for any more: phones send few requests at a time. */
  signal?: AbortSignal;
}

/** How often the error sheet has said that no answer came. */
let silencesTold = 0;

/**
 * Sends a request to the chain's services. Resolves with the reply, or without `data` when no reply
 * came; throws the failure of a refused request, and an empty object when nothing was sent.
 */
export async function Api({
  baseUrl,
  url,
  headers,
  params,
  data,
  isChange,
  isQuiet,
  timeLimit,
  signal,
}: ApiArguments): Promise<HttpReply | HttpFailure> {
  const { dispatch, getState } = connectedStore();
  const state = getState();
  const { ENV = 'prod' } = state.PERSIST_REDUCER;
  const secureHeaders = await getSecureHeader(url, state.PERSIST_REDUCER);

  if ((await isConnected()) !== true) {
    if (!isQuiet) dispatch(setToast({ show: true, message: INTERNET_OFFLINE_MESSAGE }));
    throw {};
  }
  if (isParamsMissing(params)) throw {};
  installFailureHook();

  const toldBefore = silencesTold;
  const base = await getBaseURL(url, ENV, baseUrl);
  const metric = startHttpMetric(base, url.METHOD);
  const result = await send({
    base,
    path: url.URI,
    method: url.METHOD,
    headers: { Accept: '*/*', ...headers, ...secureHeaders },
    isChange,
    isQuiet,
    timeLimit,
    signal,
    ...(data ? { body: { ...data } } : { query: { ...params } }),
  }).catch(failureOf);
  metric.stop(result.status);
  if (signal?.aborted) throw {};

  // What a page asked before the sheet opened fails for the same reason: the user has read it already. Of a change
  // he has to hear all the same.
  const isNews = isChange || toldBefore === silencesTold;
  if (isNetworkError(result) && !isQuiet && isNews) {
    silencesTold++;
    dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
  }
  if (isNotAuthorized(result)) {
    if (result.status === 401) endRefusedSignIn(state.PERSIST_REDUCER.USER_INFO, isChange);
    throw result;
  }
  // The services still take the sign-in: the login page needn't speak of an earlier change any more.
  const isAccepted = result.status === 200 && secureHeaders.Authorization;
  if (isAccepted && state.OPEN_CHANGES.last === 'made') dispatch(changeSeen());
  return result;
}

function failureOf(error: unknown): HttpFailure {
  if (error instanceof HttpError) return error.failure;
  throw error;
}

function isParamsMissing(params: Record<string, unknown> = {}) {
  return Object.values(params).some((value) => value === null || value === undefined);
}

async function getBaseURL(url: Endpoint, env: string, baseUrl?: string) {
  const api = (await getConfig())?.api;
  if (!api) return '';
  const own = url.IS_SVX_URL
    ? api.API_BASE_URLS_SVX?.[env]
    : url.IS_VCARE_URL
      ? api.API_BASE_URLS_VCARE?.[env]
      : (baseUrl ?? api.API_BASE_URLS?.[env]);
  return own ?? '';
}

function isNetworkError(result: HttpReply | HttpFailure) {
  return result.status === null && 'message' in result && result.message === 'Network Error';
}

function isNotAuthorized({ status }: HttpReply | HttpFailure) {
  return status !== null && status !== 200;
}
