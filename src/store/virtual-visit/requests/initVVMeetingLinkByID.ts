import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';

interface MeetingLink {
  appointmentId: string;
  /** Empty texts: the link needs neither. */
  state?: string;
  IntialVal?: string;
  onSuccess: (link: string) => void;
  onFailed: () => void;
}

/** Gets the address at which a video visit is joined in the browser. */
export const initVVMeetingLinkByID = request(
  'CLIENT_CONSENT_REDUCER/getAppointmentLinkByID',
  function* initVVMeetingLinkByIdWorker({ appointmentId, onSuccess, onFailed }: MeetingLink) {
    const { data, failure } = yield* callApi<string>({
      url: API_URLS.GET_VCARE_APPOINTMENT_LINK_BYID,
      params: { appointmentId },
    });
    if (failure) return onFailed();
    // Without a link the client can't join, and has to hear of it as of any failure.
    if (!data) throw new Error('The visit has no room');
    onSuccess(data);
  },
);
