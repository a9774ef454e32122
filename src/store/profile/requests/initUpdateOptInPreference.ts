import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';
import type { ContactPreferences } from '../types';

interface UpdateOptInPreference extends ContactPreferences {
  ClientID: string;
  AccountNumber: string;
  onApiSuccess: (reply: boolean) => void;
  onApiError: (failure: Failure) => void;
}

/** Stores all of the client's consents at once. */
export const initUpdateOptInPreference = request(
  'MY_PETS_SETTINGS_REDUCER/UpdateOptinPreferences',
  function* initUpdateOptinPreferencesWorker({
    onApiSuccess,
    onApiError,
    ...consents
  }: UpdateOptInPreference) {
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.UPDATE_OPTIN_PREFERENCE,
      headers: { ClientID: consents.ClientID },
      data: consents,
    });
    if (failure) return onApiError(failure);
    onApiSuccess(data);
  },
);
