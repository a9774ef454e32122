import type { AppConfig } from '@/foundation/config';
import { postForm } from '@/platform/http';

type Identity = NonNullable<AppConfig['microsoft']>;

/** The token with which the app itself, not the user, asks the virtual-care service. */
export async function getAccessToken({ url, ...access }: Identity) {
  if (!url) return undefined;
  const { grant_type, client_id, client_secret, resource } = access;
  const form = { grant_type, client_id, client_secret, resource };
  const { status, data } = await postForm(url, form);
  if (status !== 200) throw new Error(`The identity service answered ${status}`);
  return (data as { access_token?: string }).access_token;
}
