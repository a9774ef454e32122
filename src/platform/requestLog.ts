import axios, { type InternalAxiosRequestConfig } from 'axios';
import { useSyncExternalStore } from 'react';
import { IS_NON_PROD_RELEASE } from './build';
import { mask } from './mask';

export interface LoggedRequest {
  id: number;
  startedAt: number;
  method: string;
  address: string;
  headers: unknown;
  body: unknown;
  /** Absent until the reply is in. */
  milliseconds?: number;
  /** Null when no reply came. */
  status?: number | null;
  reply?: unknown;
}

/** Newest first. */
let log: LoggedRequest[] = [];
let lastId = 0;
const listeners = new Set<() => void>();
const running = new WeakMap<object, number>();

/** Keeps each request for the testers, without its secrets; in the users' builds it keeps none. */
export function startRequestLog(ignoredHosts: string[]): void {
  if (!IS_NON_PROD_RELEASE) return;
  axios.interceptors.request.use((request) => {
    const address = axios.getUri(request);
    if (!ignoredHosts.includes(hostOf(address))) begin(request, address);
    return request;
  });
  axios.interceptors.response.use(
    (reply) => {
      end(reply.config, reply.status, reply.data);
      return reply;
    },
    (error) => {
      if (error.config) end(error.config, error.response?.status ?? null, error.response?.data);
      throw error;
    },
  );
}

export function clearRequestLog(): void {
  change([]);
}

/** The requests so far, newest first. */
export const useRequestLog = (): LoggedRequest[] => useSyncExternalStore(listen, () => log);

function begin(request: InternalAxiosRequestConfig, address: string) {
  const id = ++lastId;
  running.set(request, id);
  const entry: LoggedRequest = {
    id,
    startedAt: Date.now(),
    method: (request.method ?? 'get').toUpperCase(),
    address: mask(address) as string,
    headers: mask({ ...request.headers }),
    body: mask(request.data),
  };
  change([entry, ...log]);
}

function end(request: InternalAxiosRequestConfig, status: number | null, reply: unknown) {
  const id = running.get(request);
  change(
    log.map((entry) =>
      entry.id === id
        ? { ...entry, status, reply: mask(reply), milliseconds: Date.now() - entry.startedAt }
        : entry,
    ),
  );
}

function change(next: LoggedRequest[]) {
  log = next;
  listeners.forEach((listener) => listener());
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function hostOf(address: string): string {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
}
