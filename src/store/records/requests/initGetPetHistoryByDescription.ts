/*
 * Fetches the yearly history of one description and stores it with the description and type it was
 * asked for, so a reader can tell what the list belongs to. The stored history is null while the
 * request runs and after a failure.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setPetHistoryByDescription } from '../slice';
import type { HistoryType, HistoryYear } from '../types';

interface GetPetHistory {
  clientId: string | undefined;
  patientId: string | undefined;
  /** The name of a vaccine, medication or test. */
  description: string;
  type: HistoryType;
  onSuccess?: () => void;
  onFail?: () => void;
}

/** Loads when a pet got one vaccine, medication or test. What was shown before goes at once. */
export const initGetPetHistoryByDescription = request(
  'MYPET_REDUCER/initGetPetHistoryByDescription',
  function* initGetPetHistoryByDescriptionApisWorker(payload: GetPetHistory) {
    const { clientId, patientId, description, type, onSuccess, onFail } = payload;
    yield* put(setPetHistoryByDescription(null));
    const { data, failure } = yield* callApi<HistoryYear[]>({
      url: API_URLS.GET_PET_HISTORY_BY_DESCRIPTION,
      params: { clientId, patientId, description, type },
    });
    // An empty array passes and is stored as a history without years; a missing or differently
    // shaped reply is logged and ends in `onFail`.
    if (!Array.isArray(data)) {
      console.log('Error fetching pet history by description:', failure?.message ?? failure);
      return onFail?.();
    }
    yield* put(setPetHistoryByDescription({ data, description, type }));
    onSuccess?.();
  },
  { latestOnly: true },
);
