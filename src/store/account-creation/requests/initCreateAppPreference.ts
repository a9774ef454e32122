import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { callApi, change, type Failure } from '../../api';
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
    const preferences = {
      url: API_URLS.CREATE_USER_PREFERENCE,
      // Not sent beside a body, but a missing value in here stops the request.
      params: { ...PREFERENCES },
      data: PREFERENCES,
    };

    /** Preferences can't be read before the first sign-in, but sending them twice does no harm. */
    function* sendAgain() {
      const { data } = yield* callApi<boolean>(preferences);
      if (data === undefined) return 'unknown';
      return data ? { data } : 'not done';
    }

    const { failure } = yield* change<boolean>(preferences, {
      find: sendAgain,
      isDone: Boolean,
      finalAnswer: 'no',
      unsure: UNSURE.PREFERENCES,
    });
    if (failure) return onError(failure);
    onSuccess(true);
  },
);
