import { put, select } from 'typed-redux-saga';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, DECLINED, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setClientIdFromAPI } from '../slice';

interface FetchClientId {
  onSuccess: (answer: 'USER_EXIST') => void;
  /** The status is 200 when nobody has the number. */
  onError: (failure: Failure) => void;
}

const typedNumber = (state: RootState) =>
  state.CREATE_ACCOUNT_REDUCER.LORVANE_CLIENT_ID_FROM_USER.LorvaneClientId;

/** Finds the client who has the typed client number. */
export const initFetchClientId = request(
  'CREATE_ACCOUNT_REDUCER/initGetClientId',
  function* initGetClientIdWorker({ onSuccess, onError }: FetchClientId) {
    const accountNumber = yield* select(typedNumber);
    const { data, failure } = yield* askFirst(() =>
      callApi<string | null>({
        url: API_URLS.GET_VALIDATE_CLIENT_ID,
        params: { accountNumber, accessToken: settings.documentAccessToken },
      }),
    );
    // Another client number was sent meanwhile: its owner must not get the id that belongs to this one.
    if ((yield* select(typedNumber)) !== accountNumber) return onError({});
    // The id that was found before stays: the identity check may be open for its client.
    if (!data) return onError(failure ?? DECLINED);
    yield* put(setClientIdFromAPI({ ClientId: data }));
    onSuccess('USER_EXIST');
  },
);
