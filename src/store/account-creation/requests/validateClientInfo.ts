import { select } from 'typed-redux-saga';
import { trimPhoneNumber } from '@/foundation/rules/phone';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { ClientIdentity } from '../types';

interface ValidateClientInfo {
  CLIENT_INFO: ClientIdentity;
  /** Gets false when the answers don't fit the client. */
  onSuccess: (isConfirmed: boolean) => void;
  onError: (failure: Failure) => void;
}

const foundClient = (state: RootState) => state.CREATE_ACCOUNT_REDUCER.CLIENT_ID_FROM_API.ClientId;

/** Checks that the client is who they say. */
export const validateClientInfo = request(
  'CREATE_ACCOUNT_REDUCER/validateClientInfo',
  function* validateClientInfoWorker({ CLIENT_INFO, onSuccess, onError }: ValidateClientInfo) {
    const clientId = yield* select(foundClient);
    const { data, failure } = yield* askFirst(() =>
      callApi<boolean | null | ''>({
        url: API_URLS.GET_VALIDATE_CLIENT_INFO,
        params: {
          petName: CLIENT_INFO.petName,
          phoneNumber: trimPhoneNumber(CLIENT_INFO.phoneNumber),
          zipCode: CLIENT_INFO.zipCode,
          clientId,
          accessToken: settings.documentAccessToken,
        },
      }),
    );
    if (failure) return onError(failure);
    // Another client was found meanwhile, and nobody has checked that one.
    if ((yield* select(foundClient)) !== clientId) return onError({});
    // An empty answer is neither a yes nor a no, and must not count as a wrong guess.
    if (data === null || data === '') throw new Error('An empty answer');
    onSuccess(data);
  },
  { latestOnly: true },
);
