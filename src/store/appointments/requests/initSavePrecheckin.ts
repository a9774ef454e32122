import { API_URLS } from '@/foundation/tables/endpoints';
import type { HttpFailure } from '@/platform/http';
import { change } from '../../api';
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
    // Nothing tells these answers from earlier ones; sending them twice does no harm.
    const { data, failure } = yield* change<unknown>(
      {
        url: API_URLS.SAVE_PRECHECKIN,
        headers: { 'Content-Type': 'application/json' },
        data: body,
        isQuiet: true,
      },
      { of: body.appointmentID },
    );
    if (failure) return onUploadFailure?.(failure);
    onUploadSuccess?.(data);
  },
);
