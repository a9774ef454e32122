import { put } from 'typed-redux-saga';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, type ChangeRequest, type Failure } from '../../api';
import { request } from '../../request';
import { opensWith } from '../../signin/findAccount';
import { setCreateUserInfo, setUserInfoFromAPI } from '../slice';
import type { CreatedUser, NewUser } from '../types';

interface CreateUserInfo {
  USER_INFO: NewUser;
  /** Also gets the account that an earlier try has created, if its name or password was another one. */
  onSuccess: (isCreated: true, earlier?: NewUser) => void;
  /** The status is 200 when the service refused to create the user. */
  onError: (failure: Failure) => void;
}

/** Creates the online account. */
export const initCreateUserInfo = request(
  'CREATE_ACCOUNT_REDUCER/initCreateUserInfo',
  function* initCreateUserInfoWorker({ USER_INFO, onSuccess, onError }: CreateUserInfo) {
    const user = { ...USER_INFO, accessToken: settings.documentAccessToken };
    const { data, failure, sent } = yield* change<CreatedUser | null>(
      {
        url: API_URLS.GET_CREATE_USER,
        // Not sent beside a body, but a missing value in here stops the request.
        params: user,
        data: user,
      },
      {
        of: user.clientGUID,
        isOnce: true,
        find: findCreated,
        isDone: (reply) => reply?.IsUserCreated === true,
        isRefusalTold: true,
        unsure: UNSURE.NEW_ACCOUNT,
      },
    );
    if (failure) return onError(failure);
    if (data) yield* put(setUserInfoFromAPI(data));
    const account = sent.data as NewUser;
    const isOther = account.userName !== user.userName || account.password !== user.password;
    // The last step of account creation signs in with the account that exists.
    if (isOther) yield* put(setCreateUserInfo(account));
    onSuccess(true, isOther ? account : undefined);
  },
);

function* findCreated({ data }: ChangeRequest) {
  const { accountNumber, userName, password } = data as NewUser;
  const isThere = yield* opensWith(accountNumber, userName, password);
  if (isThere === undefined) return 'unknown';
  return isThere ? { data: null } : 'not done';
}
