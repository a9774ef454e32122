import { API_URLS } from '@/foundation/tables/endpoints';
import type { HttpFailure } from '@/platform/http';
import { callApi } from '../../api';
import { request } from '../../request';

interface GuestVerification {
  /** The handle that came when the code was sent. */
  SecurityCode: string;
  /** What the guest typed. */
  AuthCode: string;
  onSuccess: (reply: unknown) => void;
  onFailed: (failure: Partial<HttpFailure>) => void;
}

/** Checks a guest's one-time code; any answer means that it is right. */
export const initGuestVerification = request(
  'SCHEDULE_REDUCER/initGuestVerification',
  function* initGuestVerificationWorker({ onSuccess, onFailed, ...codes }: GuestVerification) {
    const { data, failure } = yield* callApi<unknown>({
      url: API_URLS.POST_GUEST_VERIFY,
      data: codes,
    });
    if (failure) return onFailed(failure);
    onSuccess(data);
  },
);
