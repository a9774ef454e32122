import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { keepPrecheckinQuestionsOf, setPrecheckinQuestion } from '../../scheduling/slice';
import type { PrecheckinQuestions } from '../checkinTypes';

interface CheckInQuestions {
  clientId: string | undefined;
  patientId: string | undefined;
  onSuccess?: () => void;
  onFailed?: () => void;
}

/** The steps know the questions by their place. */
const QUESTION_COUNT: PrecheckinQuestions['length'] = 8;

/** Loads the questions of the check-in before a visit. Those about another pet are cleared at once. */
export const initPrecheckinQuestion = request(
  'SCHEDULE_REDUCER/initPrecheckinQuestion',
  function* initPrecheckinQuestionWorker(payload: CheckInQuestions) {
    const { clientId, patientId, onSuccess, onFailed } = payload;
    yield* put(keepPrecheckinQuestionsOf(patientId));
    const { data } = yield* callApi<{ result?: PrecheckinQuestions }>({
      url: API_URLS.GET_PRECHECKIN_QUESTION,
      params: { patientID: patientId, clientID: clientId },
      isQuiet: true,
    });
    const questions = data?.result;
    if (!questions || questions.length < QUESTION_COUNT) return onFailed?.();
    yield* put(setPrecheckinQuestion(questions));
    onSuccess?.();
  },
  { latestOnly: true },
);
