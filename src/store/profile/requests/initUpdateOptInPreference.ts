import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change, type Failure } from '../../api';
import { request } from '../../request';
import type { ContactPreferences } from '../types';

interface UpdateOptInPreference extends ContactPreferences {
  ClientID: string;
  AccountNumber: string;
  /** The one that was switched: others may be on their way beside it. */
  switched: keyof ContactPreferences;
  onApiSuccess: () => void;
  onApiError: (failure: Failure) => void;
}

/** Stores all of the client's consents at once. */
export const initUpdateOptInPreference = request(
  'MY_PETS_SETTINGS_REDUCER/UpdateOptinPreferences',
  function* initUpdateOptinPreferencesWorker(payload: UpdateOptInPreference) {
    const { ClientID, switched, onApiSuccess, onApiError } = payload;

    function* find() {
      const { data: onFile } = yield* callApi<ContactPreferences>({
        url: API_URLS.GET_OPTIN_PREFERENCE,
        headers: { ClientID },
        params: { clientId: ClientID },
      });
      if (!onFile) return 'unknown';
      return onFile[switched] === payload[switched] ? { data: true } : 'not done';
    }

    const { failure } = yield* change<boolean>(
      { url: API_URLS.UPDATE_OPTIN_PREFERENCE, headers: { ClientID }, data: bodyOf(payload) },
      { of: switched, find },
    );
    if (failure) return onApiError(failure);
    onApiSuccess();
  },
);

/** The consents that were read may have come with more. */
const bodyOf = (payload: UpdateOptInPreference) => ({
  ClientID: payload.ClientID,
  AccountNumber: payload.AccountNumber,
  ConsentEmail: payload.ConsentEmail,
  ConsentPhone: payload.ConsentPhone,
  ConsentEmailToAutomated: payload.ConsentEmailToAutomated,
  ConsentSmsToAutomated: payload.ConsentSmsToAutomated,
  ConsentPhoneToAutomated: payload.ConsentPhoneToAutomated,
  ConsentAutoDialToAutomated: payload.ConsentAutoDialToAutomated,
  ConsentToAutomated: payload.ConsentToAutomated,
});
