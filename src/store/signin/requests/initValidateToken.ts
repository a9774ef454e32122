import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { decodeToken } from '../resetToken';
import { setTokenValidity } from '../slice';

interface ValidateToken {
  TOKEN: string;
  onSuccess: (isValid: boolean) => void;
  onFailure?: () => void;
  /** The user can go on without the answer, and hears of no failure. */
  isQuiet?: boolean;
}

/** Asks whether the link for a new password still counts. */
export const initValidateToken = request(
  'LOGIN_REDUCER/initValidateToken',
  function* initFetchTokenValidationWorker({ TOKEN, onSuccess, onFailure }: ValidateToken) {
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.GET_VALIDATE_TOKEN,
      params: { token: decodeToken(TOKEN) },
    });
    if (failure) return onFailure?.();
    yield* put(setTokenValidity({ TOKEN_VALIDITY: data }));
    onSuccess(data);
  },
);
