import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change, type Answer, type Failure } from '../../api';
import { askFirst } from '../../api/askFirst';
import { inTurn } from '../../api/inTurn';
import { request } from '../../request';
import type { ContactPreferences } from '../types';

interface UpdateOptInPreference extends ContactPreferences {
  ClientID: string;
  AccountNumber: string;
  /** The consent that was switched. The change of another one may be on its way. */
  switched: keyof ContactPreferences;
  /** The others as they are shown may have been changed on another phone. */
  mayBeOld?: boolean;
  onApiSuccess: () => void;
  onApiError: (failure: Failure) => void;
}

/** Stores a consent. All of them go out each time: so one after the other, or a slow one undoes the next. */
export const initUpdateOptInPreference = request(
  'MY_PETS_SETTINGS_REDUCER/UpdateOptinPreferences',
  function* initUpdateOptinPreferencesWorker(payload: UpdateOptInPreference) {
    const { ClientID, switched, mayBeOld, onApiSuccess, onApiError } = payload;

    const ask = () =>
      callApi<ContactPreferences>({
        url: API_URLS.GET_OPTIN_PREFERENCE,
        headers: { ClientID },
        params: { clientId: ClientID },
      });

    function* find() {
      const { data: onFile } = yield* ask();
      if (!onFile) return 'unknown';
      return onFile[switched] === payload[switched] ? { data: true } : 'not done';
    }

    const { failure } = yield* inTurn<Answer<boolean>>('consents', function* (last) {
      // A consent that waits for nothing goes out with the others as the page shows them: a sign-out may follow.
      const { data: onFile } = last || mayBeOld ? yield* askFirst(ask) : { data: payload };
      if (!onFile) return { failure: {} };
      const data = bodyOf({ ...payload, ...onFile, [switched]: payload[switched] });
      return yield* change<boolean>(
        { url: API_URLS.UPDATE_OPTIN_PREFERENCE, headers: { ClientID }, data },
        { of: switched, find },
      );
    });
    if (failure) return onApiError(failure);
    onApiSuccess();
  },
);

/** What is sent; the consents that were read may have come with more fields. */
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
