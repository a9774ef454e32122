import { send } from './http';

/** The one address that the app knows by itself. */
const FUNCTIONS_URL = process.env.EXPO_PUBLIC_FUNCTIONS_URL ?? 'http://localhost:4100/functions';

/** The local services' address, while they stand in for the cloud: only they are reached without https. */
export const localServices = FUNCTIONS_URL.startsWith('http:') ? FUNCTIONS_URL : undefined;

const TIME_LIMIT = 10_000;

/** Calls a function of the chain's cloud; fails when no answer comes in time. */
export async function callFunction<T>(name: string, data: object): Promise<{ data: T }> {
  const reply = await send({
    base: FUNCTIONS_URL,
    path: name,
    method: 'POST',
    body: { data },
    isOptional: true,
    timeLimit: TIME_LIMIT,
  });
  return { data: (reply.data as { result: T }).result };
}
