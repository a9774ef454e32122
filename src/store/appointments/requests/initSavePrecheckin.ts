import { API_URLS } from '@/foundation/tables/endpoints';
import type { HttpFailure } from '@/platform/http';
import { callApi } from '../../api';
import { request } from '../../request';
import type { PrecheckinSaveRequest } from '../checkinTypes';

interface SaveCheckIn {
  body: PrecheckinSaveRequest;
  onUploadSuccess?: (reply: unknown) => void;
  onUploadFailure?: (failure: Partial<HttpFailure>) => void;
}

/** Saves the answers of the check-in. */
export const initSavePrecheckin = request(
  'SCHEDULE_REDUCER/initSavePrecheckin',
  function* initSavePrecheckinInfoWorker({ body, onUploadSuccess, onUploadFailure }: SaveCheckIn) {
    const { data, failure } = yield* callApi<unknown>({
      url: API_URLS.SAVE_PRECHECKIN,
      headers: { 'Content-Type': 'application/json' },
      data: body,
    });
    if (failure) return onUploadFailure?.(failure);
    onUploadSuccess?.(data);
  },
);
