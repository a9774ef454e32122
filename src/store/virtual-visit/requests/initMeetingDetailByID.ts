import { call, put, select } from 'typed-redux-saga';
import { getConfig } from '@/foundation/config';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setMeetingDetailByID } from '../consentSlice';
import { getAccessToken } from '../getAccessToken';
import type { Associate } from '../types';

interface MeetingDetail {
  appointmentId: string;
  /** Where the client joins from: two letters. */
  state: string;
  /** The client's initials under the consent. */
  IntialVal: string;
  onSuccess: () => void;
  onFailed: () => void;
}

interface MeetingReply {
  Twilio?: { MeetingID?: string; PassCode?: string } | null;
  Client?: { Email?: string } | null;
  Patient?: { Name?: string } | null;
  Associate?: Associate | null;
}

const NOBODY: Associate = { FirstName: '', LastName: '', Type: '' };

/** Loads what joining a video visit needs, once the consent is signed. */
export const initMeetingDetailByID = request(
  'CLIENT_CONSENT_REDUCER/getAppointmentDetailByID',
  function* initMeetingDetailByIdWorker(payload: MeetingDetail) {
    const token = yield* call(serviceToken);
    if (!token) return payload.onFailed();
    const { URI, ...endpoint } = API_URLS.GET_VCARE_APPOINTMENT_BYID;
    const { data } = yield* callApi<MeetingReply>({
      url: { ...endpoint, URI: `${URI}/${payload.appointmentId}` },
      headers: { Authorization: `Bearer ${token}` },
      isQuiet: true,
    });
    if (!data) return payload.onFailed();

    const selected = yield* select(
      ({ VISIT_ROOM_REDUCER }: RootState) => VISIT_ROOM_REDUCER.SelectedAppointmentID,
    );
    // A client who has opened another visit meanwhile stays in that one.
    if (selected !== payload.appointmentId) return payload.onSuccess();

    yield* put(
      setMeetingDetailByID({
        MeetingDetails: {
          AppointmentID: payload.appointmentId,
          MeetingID: data.Twilio?.MeetingID ?? null,
          PassCode: data.Twilio?.PassCode ?? null,
          ConsentInitials: payload.IntialVal,
          State: payload.state,
          EmailID: data.Client?.Email ?? null,
          Time: new Date(),
          PetName: data.Patient?.Name ?? null,
          Associate: data.Associate ?? NOBODY,
        },
      }),
    );
    payload.onSuccess();
  },
);

async function serviceToken() {
  try {
    const identity = (await getConfig())?.microsoft;
    return identity && (await getAccessToken(identity));
  } catch {
    return undefined;
  }
}
