import type { AppConfig } from '@/foundation/config';

/**
 * Gets the token with which the app itself, not the user, asks the virtual-care service. Through
 * `fetch`: a refusal here says nothing about the chain's services.
 */
export async function getAccessToken(identity: NonNullable<AppConfig['microsoft']>) {
  const form = new FormData();
  for (const field of ['grant_type', 'client_id', 'client_secret', 'resource'] as const) {
    form.append(field, identity[field] ?? '');
  }
  const reply = await fetch(identity.url ?? '', { method: 'POST', body: form });
  if (reply.status !== 200) throw new Error(`The identity service answered ${reply.status}`);
  return ((await reply.json()) as { access_token: string }).access_token;
}
