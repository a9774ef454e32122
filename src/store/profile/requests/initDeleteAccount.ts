import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { change, type Failure } from '../../api';
import { request } from '../../request';
import { hasAccount } from '../../signin/findAccount';
import type { RootState } from '../../slices';

interface DeleteAccount {
  /** With "extranet\" in front. */
  UserName: string;
  ClientID: string;
  onDeleteAccountSuccess: () => void;
  onDeleteAccountError: (failure: Failure) => void;
}

/** Deletes the online account; the client stays one of the hospital's. */
export const initDeleteAccount = request(
  'MY_PETS_SETTINGS_REDUCER/initDeleteAccount',
  function* initDeleteAccountdWorker(payload: DeleteAccount) {
    const { UserName, ClientID, onDeleteAccountSuccess, onDeleteAccountError } = payload;
    const client = yield* select((state: RootState) => state.PERSIST_REDUCER.USER_PROFILE);

    function* find() {
      const isThere = yield* hasAccount(client?.AccountNumber);
      if (isThere === undefined) return 'unknown';
      return isThere ? 'not done' : { data: true };
    }

    const { failure } = yield* change<boolean>(
      // After a refusal as signed out, the account may be deleted: by another phone, or by a repeated request.
      { url: API_URLS.DELETE_ACCOUNT, data: { UserName, ClientID }, isChange: false },
      { find, unsure: UNSURE.DELETION },
    );
    if (failure) return onDeleteAccountError(failure);
    onDeleteAccountSuccess();
  },
);
