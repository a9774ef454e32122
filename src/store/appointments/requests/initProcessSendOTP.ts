import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';

interface CodeRequest {
  /** 0 by text message, 1 by e-mail. */
  SendType: 0 | 1;
  Email: string;
  PhoneNumber: string;
  ClientFirstName: string;
  ClientLastName: string;
  PatientName?: string;
}

interface SendCode extends CodeRequest {
  /** Gets the handle that goes back with the typed code. */
  onSuccess: (SecurityCode: string) => void;
  onFail: () => void;
}

/** Sends a one-time code to a guest. */
export const initProcessSendOTP = request(
  'SCHEDULE_REDUCER/initProcessSendOTP',
  function* initProcessSendOTPWorker({ onSuccess, onFail, ...data }: SendCode) {
    const { data: reply } = yield* callApi<{ SecurityCode: string; StatusCode: string }>({
      url: API_URLS.REQUEST_PROCESS_SEND_OTP,
      data,
    });
    if (!reply || reply.StatusCode === 'Failure') return onFail();
    onSuccess(reply.SecurityCode);
  },
  // Only the code that was sent last counts.
  { latestOnly: true },
);
