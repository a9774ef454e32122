import { getConfig } from '@/foundation/config';
import type { Endpoint } from '@/foundation/tables/endpoints';
import type { PersistState } from '../app/persistSlice';

type Headers = Record<string, string>;

/** The headers that sign a request, for a secure endpoint while a user is signed in. */
export async function getSecureHeader(url: Endpoint, signIn: PersistState): Promise<Headers> {
  const { Token, Key, UserName } = signIn.USER_INFO ?? {};
  if (!url.IS_SECURE || !Token || !Key) return {};
  return (
    (url.IS_SUBCRIPTION_KEY_REQUIRED && (await getSubscriptionKey(url, signIn))) || {
      Authorization: `Bearer ${Token}`,
      Key,
      userName: `extranet\\${UserName} `,
    }
  );
}

/** The gateway's headers, or none when the endpoint belongs to neither gateway. */
async function getSubscriptionKey(
  url: Endpoint,
  { ENV = 'prod', USER_INFO }: PersistState,
): Promise<Headers | undefined> {
  const api = (await getConfig())?.api;
  if (api && url.IS_SVX_URL) {
    return {
      Authorization: `Bearer ${USER_INFO?.id_token}`,
      'Ocp-Apim-Subscription-Key': api.SVX_OCP_APIM_SUBCRIPTION_KEY?.[ENV] ?? '',
    };
  }
  if (api && url.IS_VCARE_URL) {
    return { 'Ocp-Apim-Subscription-Key': api.VCARE_OCP_APIM_SUBCRIPTION_KEY?.[ENV] ?? '' };
  }
}
