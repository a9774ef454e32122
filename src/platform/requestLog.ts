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

/** Hosts whose requests aren't logged. Until this list is there, no request is. */
let ignored: string[] | undefined;

/** Keeps each request for the testers, without its secrets; in the users' builds it keeps none. */
export function startRequestLog(ignoredHosts: string[]): void {
  if (IS_NON_PROD_RELEASE) ignored = ignoredHosts;
}

/** Notes a request that goes out. Gives what to call with the reply, or with null when none came. */
export function logRequest({
  method,
  address,
  headers,
  body,
}: Pick<LoggedRequest, 'address' | 'method'> & { headers?: unknown; body?: unknown }) {
  if (!ignored || ignored.includes(hostOf(address))) return () => undefined;
  const entry: LoggedRequest = {
    id: ++lastId,
    startedAt: Date.now(),
    method,
    address: mask(address) as string,
    headers: mask(headers),
    body: mask(body),
  };
  change([entry, ...log]);

  return (status: number | null, reply?: unknown) => {
    const answer = { status, reply: mask(reply), milliseconds: Date.now() - entry.startedAt };
    change(log.map((each) => (each.id === entry.id ? { ...each, ...answer } : each)));
  };
}

export function clearRequestLog(): void {
  change([]);
}

/** The requests so far, newest first. */
export const useRequestLog = (): LoggedRequest[] => useSyncExternalStore(listen, () => log);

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
