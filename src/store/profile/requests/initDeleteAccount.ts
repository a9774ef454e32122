import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';

interface DeleteAccount {
  /** With "extranet\" in front. */
  UserName: string;
  ClientID: string;
  onDeleteAccountSuccess: (reply: boolean) => void;
  onDeleteAccountError: (failure: Failure) => void;
}

/** Deletes the online account; the client stays one of the hospital's. */
export const initDeleteAccount = request(
  'MY_PETS_SETTINGS_REDUCER/initDeleteAccount',
  function* initDeleteAccountdWorker(payload: DeleteAccount) {
    const { UserName, ClientID, onDeleteAccountSuccess, onDeleteAccountError } = payload;
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.DELETE_ACCOUNT,
      data: { UserName, ClientID },
    });
    if (failure) return onDeleteAccountError(failure);
    onDeleteAccountSuccess(data);
  },
);
