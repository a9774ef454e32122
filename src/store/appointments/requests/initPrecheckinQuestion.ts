import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setPrecheckinQuestion } from '../../scheduling/slice';
import type { PrecheckinQuestions } from '../checkinTypes';

interface CheckInQuestions {
  clientId: string | undefined;
  patientId: string | undefined;
}

/** Loads the questions of the check-in before a visit. */
export const initPrecheckinQuestion = request(
  'SCHEDULE_REDUCER/initPrecheckinQuestion',
  function* initPrecheckinQuestionWorker({ clientId, patientId }: CheckInQuestions) {
    const { data } = yield* callApi<{ result: PrecheckinQuestions }>({
      url: API_URLS.GET_PRECHECKIN_QUESTION,
      params: { patientID: patientId, clientID: clientId },
    });
    if (Array.isArray(data?.result)) yield* put(setPrecheckinQuestion(data.result));
  },
);
