import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { decodeToken } from '../resetToken';
import { setPasswordChanged } from '../slice';

interface ResetPassword {
  TOKEN: string;
  PASSWORD: string;
  /** Gets false when the service refused the password. */
  onResetPasswordSuccess: (isChanged: boolean) => void;
  onResetPasswordError: () => void;
}

/** Sets a new password with the token of a reset link. */
export const initResetPassword = request(
  'LOGIN_REDUCER/initResetPassword',
  function* initFetchResetPasswordWorker(payload: ResetPassword) {
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.GET_RESET_PASSWORD,
      params: { token: decodeToken(payload.TOKEN), password: payload.PASSWORD },
    });
    if (failure) return payload.onResetPasswordError();
    yield* put(setPasswordChanged({ PASSWORD_CHANGED: data }));
    payload.onResetPasswordSuccess(data);
  },
);
