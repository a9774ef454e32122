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
  function* initUpdateOptinPreferencesWorker(payload: UpdateOptInPreference) {
    const { onApiSuccess, onApiError } = payload;
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.UPDATE_OPTIN_PREFERENCE,
      headers: { ClientID: payload.ClientID },
      data: bodyOf(payload),
    });
    if (failure) return onApiError(failure);
    onApiSuccess(data);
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
