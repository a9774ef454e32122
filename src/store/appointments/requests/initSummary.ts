import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, type Failure } from '../../api';
import { request } from '../../request';
import { setSummary } from '../../scheduling/slice';
import type { PrecheckinQuestion, SummaryAnswer } from '../checkinTypes';

interface CheckInSummary {
  appointmentId: string;
  onSuccess: () => void;
  /** Without a failure the service has answered, and holds no check-in for the appointment. */
  onUploadFailure?: (failure?: Failure) => void;
}

/** Loads a saved check-in: the questions with the client's answers. */
export const initSummary = request(
  'SCHEDULE_REDUCER/initSummary',
  function* initSummaryWorker({ appointmentId, onSuccess, onUploadFailure }: CheckInSummary) {
    const { data, failure } = yield* callApi<{
      result?: { questions?: PrecheckinQuestion<SummaryAnswer>[] };
    }>({ url: API_URLS.SUMMARY, params: { appointmentID: appointmentId } });
    if (!data?.result?.questions) return onUploadFailure?.(failure);
    yield* put(setSummary(data.result.questions));
    onSuccess();
  },
  { latestOnly: true },
);
