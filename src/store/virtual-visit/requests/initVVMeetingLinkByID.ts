import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { constants } from '@/foundation/tables/messages';
import { SHORT_PATIENCE } from '@/platform/timeLimit';
import { callApi } from '../../api';
import { setToast } from '../../app/appSlice';
import { findChange, type AsShown } from '../../appointments/findChange';
import { request } from '../../request';

interface MeetingLink extends AsShown {
  appointmentId: string;
  /** Empty texts: the link needs neither. */
  state?: string;
  IntialVal?: string;
  onSuccess: (link: string) => void;
  onFailed: () => void;
}

/** Gets the address at which a video visit is joined in the browser: its own, or one that the services make. */
export const initVVMeetingLinkByID = request(
  'CLIENT_CONSENT_REDUCER/getAppointmentLinkByID',
  function* initVVMeetingLinkByIdWorker({
    appointmentId,
    shown,
    onChanged,
    onSuccess,
    onFailed,
  }: MeetingLink) {
    // A client who wants to join doesn't wait long for this look.
    const changed = yield* findChange(shown, { timeLimit: SHORT_PATIENCE });
    if (changed) return onChanged?.(changed.now);
    if (shown?.IsMeridorHospital && shown.ClientLink) return onSuccess(shown.ClientLink);
    const { data } = yield* callApi<string>({
      url: API_URLS.GET_VCARE_APPOINTMENT_LINK_BYID,
      params: { appointmentId },
    });
    if (data) return onSuccess(data);
    // Without a link the client can't join: he hears of it also when the answer was empty, or when the error sheet
    // has just told of an earlier failure.
    yield* put(setToast({ show: true, message: constants.TOAST_MESSAGE }));
    onFailed();
  },
);
