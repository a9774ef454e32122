/*
 * Fetches the boarder's record of the open pet, notes the load under the pet's id and stores the
 * reply. Storing it also replaces the boarder's entry in both copies of the record center, if they
 * are loaded, so it may arrive before or after them.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callForOpenPet } from '../../home/callForOpenPet';
import { noteLoaded } from '../../loaded';
import { request } from '../../request';
import { setBoardersRecord } from '../slice';
import type { BoarderRecord } from '../types';

interface GetRecordsForBoarders {
  clientId: string | undefined;
  patientId: string | undefined;
  onRecordSuccess?: () => void;
  onRecordFailure?: () => void;
  isQuiet?: boolean;
}

/** Loads what a boarder or groomer wants to know about the open pet. */
export const initGetRecordsForBoarders = request(
  'MYPET_REDUCER/initGetRecordsForBoarders',
  function* initGetRecordsForBoardersApisWorker(payload: GetRecordsForBoarders) {
    const { clientId, patientId, onRecordSuccess, onRecordFailure } = payload;
    const { data } = yield* callForOpenPet<BoarderRecord>({
      url: API_URLS.GET_RECORDS_FOR_BOARDERS,
      params: { clientId, patientId },
    });
    // Without data the record stored earlier stays.
    if (!data) return onRecordFailure?.();
    noteLoaded(`boarder record of ${patientId}`);
    yield* put(setBoardersRecord(data));
    onRecordSuccess?.();
  },
);
