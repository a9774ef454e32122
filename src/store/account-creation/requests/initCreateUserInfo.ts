import { put } from 'typed-redux-saga';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';
import { setUserInfoFromAPI } from '../slice';
import type { CreatedUser, NewUser } from '../types';

interface CreateUserInfo {
  USER_INFO: NewUser;
  onSuccess: (isCreated: boolean) => void;
  /** The status is 200 when the service refused to create the user. */
  onError: (failure: Failure) => void;
}

/** Creates the online account. */
export const initCreateUserInfo = request(
  'CREATE_ACCOUNT_REDUCER/initCreateUserInfo',
  function* initCreateUserInfoWorker({ USER_INFO, onSuccess, onError }: CreateUserInfo) {
    const user = { ...USER_INFO, accessToken: settings.documentAccessToken };
    const { data, failure } = yield* callApi<CreatedUser | null>({
      url: API_URLS.GET_CREATE_USER,
      // Not sent: a missing value among them stops the request.
      params: user,
      data: user,
    });
    if (data?.IsUserCreated !== true) return onError(failure ?? { status: 200 });
    yield* put(setUserInfoFromAPI(data));
    onSuccess(data.IsUserCreated);
  },
);
