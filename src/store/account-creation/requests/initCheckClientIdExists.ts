import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { request } from '../../request';
import { initFetchClientId } from './initFetchClientId';

interface CheckClientIdExists {
  /** The client number as typed. */
  CLIEND_ID: string;
  /** "USER_EXIST": the client is found. Nothing: they have an online account already. */
  onSuccess: (answer?: 'USER_EXIST') => void;
  /** Nobody has that number, or its look-up failed; without a status nothing was learned about it. */
  onError: (failure: Failure) => void;
}

/** Checks that a client has no online account yet, then finds the client. */
export const initCheckClientIdExists = request(
  'CREATE_ACCOUNT_REDUCER/initCheckClientIdExists',
  function* initCheckClientIdExistsWorker({ CLIEND_ID, onSuccess, onError }: CheckClientIdExists) {
    const { data: hasAccount, failure } = yield* askFirst(() =>
      callApi<boolean>({
        url: API_URLS.GET_CHECK_CLIENT_ID_EXIST,
        params: { clientId: CLIEND_ID },
      }),
    );
    if (failure) return onError({});
    if (hasAccount) return onSuccess();
    yield* put(initFetchClientId({ onSuccess, onError }));
  },
);
