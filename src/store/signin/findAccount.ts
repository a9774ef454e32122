import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../api';
import type { UserInfo } from './types';

/** Whether a client has an online account; nothing when that couldn't be learned. */
export function* hasAccount(clientNumber: string | undefined) {
  const { data } = yield* callApi<boolean>({
    url: API_URLS.GET_CHECK_CLIENT_ID_EXIST,
    params: { clientId: clientNumber },
  });
  return data;
}

/**
 * Whether a client's account opens with a password, without signing anybody in. Each wrong one counts
 * towards the lock, so it is tried only once the line has proved to be back.
 */
export function* opensWith(clientNumber: string | undefined, userName: string, password: string) {
  const isThere = yield* hasAccount(clientNumber);
  if (!isThere) return isThere;
  const { data } = yield* callApi<UserInfo>({
    url: API_URLS.VALIDATE_USER,
    data: { Username: signInName(userName), Password: password },
  });
  return data && Boolean(data.Token);
}

/** An account made with an e-mail address signs in with the bare address. */
export const signInName = (userName: string) =>
  /\S+@\S+\.\S+/.test(userName) ? userName.replace('extranet\\', '') : userName;
