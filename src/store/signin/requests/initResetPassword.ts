import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change, isUnsure, type ChangeRequest, type Failure } from '../../api';
import { request } from '../../request';
import { decodeToken } from '../resetToken';
import { setPasswordChanged } from '../slice';

interface ResetPassword {
  TOKEN: string;
  PASSWORD: string;
  /** The link is known to have counted before. */
  isLinkChecked: boolean;
  /** Gets the password that counts: an earlier try may have come through with another one. */
  onResetPasswordSuccess: (password: string) => void;
  /** The status is 200 when the service refused the password. */
  onResetPasswordError: (failure: Failure) => void;
}

/** Sets a new password with the token of a reset link. */
export const initResetPassword = request(
  'LOGIN_REDUCER/initResetPassword',
  function* initFetchResetPasswordWorker(payload: ResetPassword) {
    const token = decodeToken(payload.TOKEN);
    let password = payload.PASSWORD;

    function* isLinkUnused() {
      const { data } = yield* callApi<boolean>({
        url: API_URLS.GET_VALIDATE_TOKEN,
        params: { token },
        isQuiet: true,
      });
      return data;
    }

    /** A link counts once. One that was never checked may have been used long ago. */
    function* find({ params }: ChangeRequest) {
      const isUnused = yield* isLinkUnused();
      if (isUnused) return 'not done';
      if (isUnused === undefined || !payload.isLinkChecked) return 'unknown';
      password = String(params?.password);
      return { data: true };
    }

    const { failure } = yield* change<boolean>(
      { url: API_URLS.GET_RESET_PASSWORD, params: { token, password }, isQuiet: true },
      { of: token, find, isDone: Boolean, finalAnswer: 'no or breakdown' },
    );
    yield* put(setPasswordChanged({ PASSWORD_CHANGED: !failure }));
    if (failure) {
      // Something has used the link up: the same request, repeated by the line, or services that then broke down.
      const mayBeDone =
        !isUnsure(failure) && payload.isLinkChecked && (yield* isLinkUnused()) !== true;
      return payload.onResetPasswordError(mayBeDone ? { status: null } : failure);
    }
    payload.onResetPasswordSuccess(password);
  },
);
