import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { PATIENCE } from '@/platform/timeLimit';
import { callApi } from '../../api';
import { setIsLoggedOut } from '../../app/appSlice';
import { setIsAuthorized, setLoggedInInfo } from '../../app/persistSlice';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { Credentials, UserInfo } from '../types';

interface LoginUser {
  /** The name is an e-mail address, or "extranet\" and a portal name. */
  LOGIN_INFO: Credentials;
  /** Where the screen came from; the worker doesn't need it. */
  referrer?: string;
  onSuccess: (reply: UserInfo) => void;
  /** Gets the reply when the service refused, be it an empty one; nothing when it failed or didn't answer. */
  onFailure: (reply?: UserInfo) => void;
}

const signedIn = (state: RootState) => state.PERSIST_REDUCER.USER_INFO;

/** Signs a user in and keeps the reply. The screen decides whether the user is let in. */
export const initLoginUser = request(
  'LOGIN_REDUCER/initLoginUser',
  function* initLoginApisWorker({ LOGIN_INFO, onSuccess, onFailure }: LoginUser) {
    const { emailaddress, password } = LOGIN_INFO;
    const before = yield* select(signedIn);
    const { data, failure } =
      emailaddress && password
        ? yield* callApi<UserInfo | null>({
            url: API_URLS.VALIDATE_USER,
            data: { Username: emailaddress, Password: password },
            timeLimit: PATIENCE,
          })
        : {};
    // Somebody else was faster.
    if ((yield* select(signedIn)) !== before) return;

    if (data?.Token) {
      yield* put(setLoggedInInfo({ USER_INFO: data }));
      yield* put(setIsLoggedOut(false));
      onSuccess(data);
    } else {
      yield* put(setIsAuthorized(false));
      onFailure(failure ? undefined : (data ?? {}));
    }
  },
);
