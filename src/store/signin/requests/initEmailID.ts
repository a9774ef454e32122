import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change } from '../../api';
import { request } from '../../request';
import { setUserExists } from '../slice';

interface ResetLink {
  EMAIL_ID: string;
  onEmailSuccess: (userExists: boolean) => void;
  onFailure?: () => void;
}

/** Has a link for a new password sent to an address, if it belongs to an account. */
export const initEmailID = request(
  'LOGIN_REDUCER/initFetchEmailId',
  function* initFetchEmailIdWorker({ EMAIL_ID, onEmailSuccess, onFailure }: ResetLink) {
    const { data } = yield* change<{ UserExists: boolean }>(
      { url: API_URLS.GET_RESET_PASSWORD_LINK, params: { toAddress: EMAIL_ID, isMobile: true } },
      { of: EMAIL_ID, isDone: Boolean, unsure: UNSURE.MAIL },
    );
    if (!data) return onFailure?.();
    yield* put(setUserExists({ EMAIL_ID_EXIST: data.UserExists, EMAIL_ID }));
    onEmailSuccess(data.UserExists);
  },
);
