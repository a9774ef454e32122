import { send } from './http';

/** The one address that the app knows by itself. */
const FUNCTIONS_URL = process.env.EXPO_PUBLIC_FUNCTIONS_URL ?? 'http://localhost:4100/functions';

const TIME_LIMIT = 10_000;

/** Calls a function of the chain's cloud; fails when no answer comes in time. */
export async function callFunction<T>(name: string, data: object): Promise<{ data: T }> {
  const call = send({ base: FUNCTIONS_URL, path: name, method: 'POST', body: { data } });
  const reply = await withTimeLimit(call, name);
  return { data: (reply.data as { result: T }).result };
}

async function withTimeLimit<T>(call: Promise<T>, name: string): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer from ${name}`)), TIME_LIMIT);
  });
  try {
    return await Promise.race([call, limit]);
  } finally {
    clearTimeout(timer);
  }
}
