/*
 * Asks for the suggested appointments and replaces those in the home slice only when a new list
 * has come. After a failure the former ones stay, marked as old, and `onFailed` is called.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { askForList } from '../../api/askForList';
import { request } from '../../request';
import { setAreRecommendationsOld, setRecommendedAppointments } from '../slice';
import type { RecommendedAppointment } from '../types';

interface GetRecommendedAppointments {
  clientId: string | undefined;
  userId: string | undefined;
  onSuccess?: () => void;
  onFailed?: () => void;
  /** No page waits for the suggestions: the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the appointments that are suggested for the client's pets. */
export const initGetRecommendedAppointments = request(
  'HOME_REDUCER/initGetRecommendedAppointments',
  function* initGetRecommendedAppointmentsWorker(payload: GetRecommendedAppointments) {
    const { clientId, userId, onSuccess, onFailed } = payload;
    const { data, failure } = yield* askForList<RecommendedAppointment>({
      url: API_URLS.GET_RECOMMENDED_APPOINTMENTS_FOR_CLIENT,
      params: { clientId, userId },
    });
    // Written before the outcome is looked at, so a success also clears the mark of an earlier
    // failure.
    yield* put(setAreRecommendationsOld(!!failure));
    if (failure) {
      console.log('Error fetching recommended appointments:', failure);
      return onFailed?.();
    }
    // A reply that is neither a failure nor a list leaves the suggestions alone and still counts
    // as a success.
    if (Array.isArray(data)) yield* put(setRecommendedAppointments({ data }));
    onSuccess?.();
  },
  { latestOnly: true },
);
