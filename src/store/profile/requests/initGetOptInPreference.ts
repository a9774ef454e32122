import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, DECLINED, type Failure } from '../../api';
import { request } from '../../request';
import type { ContactPreferences } from '../types';

interface GetOptInPreference {
  ClientId: string;
  /** The client has just been told of a failure. */
  isQuiet?: boolean;
  onApiSuccess: (preferences: ContactPreferences) => void;
  onApiError: (failure: Failure) => void;
}

/** Reads which messages the client agreed to. */
export const initGetOptInPreference = request(
  'MY_PETS_SETTINGS_REDUCER/GetOptinPreferences',
  function* initGetOptinPreferencesWorker({
    ClientId,
    onApiSuccess,
    onApiError,
  }: GetOptInPreference) {
    const { data, failure } = yield* callApi<ContactPreferences>({
      url: API_URLS.GET_OPTIN_PREFERENCE,
      headers: { ClientID: ClientId },
      params: { clientId: ClientId },
    });
    if (!data) return onApiError(failure ?? DECLINED);
    onApiSuccess(data);
  },
);
