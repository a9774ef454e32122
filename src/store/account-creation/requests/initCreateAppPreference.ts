import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';
import type { ReachPreferences } from '../types';

interface CreateAppPreference {
  PREFERENCES: ReachPreferences;
  onSuccess: (isSaved: true) => void;
  /** The status is 200 when the service refused the preferences. */
  onError: (failure: Failure) => void;
}

/** Saves how the new user may be reached. */
export const initCreateAppPreference = request(
  'CREATE_ACCOUNT_REDUCER/initCreateAppPreference',
  function* initCreateAppPreferenceWorker({
    PREFERENCES,
    onSuccess,
    onError,
  }: CreateAppPreference) {
    const { data, failure } = yield* callApi<boolean>({
      url: API_URLS.CREATE_USER_PREFERENCE,
      // Not sent: a missing value among them stops the request.
      params: { ...PREFERENCES },
      data: PREFERENCES,
    });
    if (!data) return onError(failure ?? { status: 200 });
    onSuccess(true);
  },
);
