import { put, select } from 'typed-redux-saga';
import { settings } from '@/foundation/settings';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setClientPetName } from '../slice';

interface FetchClientPetName {
  onSuccess?: () => void;
  onFailure?: () => void;
}

const CHOICES = 9;

const submission = (state: RootState) => state.CREATE_ACCOUNT_REDUCER.LORVANE_CLIENT_ID_FROM_USER;

/** Loads the names among which the client finds their own pet. */
export const initFetchClientPetName = request(
  'CREATE_ACCOUNT_REDUCER/initFetchClientPetName',
  function* initFetchClientPetNameWorker({ onSuccess, onFailure }: FetchClientPetName) {
    const submitted = yield* select(submission);
    const { ClientId } = yield* select(
      (state: RootState) => state.CREATE_ACCOUNT_REDUCER.CLIENT_ID_FROM_API,
    );
    const { data } = yield* callApi<string[]>({
      url: API_URLS.GET_CLIENT_PET_NAME,
      params: {
        petCount: CHOICES,
        clientId: ClientId,
        accessToken: settings.documentAccessToken,
      },
    });
    // Another client number was sent meanwhile: its owner has to find other names.
    if ((yield* select(submission)) !== submitted) return;
    if (!Array.isArray(data)) {
      yield* put(setClientPetName([]));
      return onFailure?.();
    }
    yield* put(
      setClientPetName(
        data.map((name) => ({ label: name, value: name, testID: name.replace(' ', '') })),
      ),
    );
    onSuccess?.();
  },
);
