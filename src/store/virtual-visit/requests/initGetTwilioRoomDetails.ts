import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { CONTENT_TYPE } from '@/foundation/tables/virtualVisit';
import { PATIENCE } from '@/platform/timeLimit';
import { callApi } from '../../api';
import { inTurn } from '../../api/inTurn';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setTwilioRoomDetails } from '../roomSlice';
import type { MeetingDetails } from '../types';

type Meeting = Pick<
  MeetingDetails,
  'AppointmentID' | 'MeetingID' | 'PassCode' | 'ConsentInitials' | 'EmailID' | 'State'
>;

interface RoomDetails extends Meeting {
  onSuccess?: (token: string) => void;
  onFailed: () => void;
}

const room = (state: RootState) => state.VISIT_ROOM_REDUCER;

/** Gets the token that opens the signed visit's room. Whoever leaves may return with the same token. */
export const initGetTwilioRoomDetails = request(
  'VISIT_ROOM_REDUCER/initTwilioRoomDetails',
  function* initGetTwilioRoomDetailsWorker({ onSuccess, onFailed, ...meeting }: RoomDetails) {
    const token = yield* inTurn('room token', () => tokenFor(meeting));
    if (!token) return onFailed();
    onSuccess?.(token);
  },
);

function* tokenFor(meeting: Meeting) {
  const { AppointmentID, MeetingID, EmailID, PassCode, State, ConsentInitials } = meeting;
  const { VisitRoomDetailsTokenList: tokens } = yield* select(room);
  const held = tokens.findLast((each) => each.AppointmentID === AppointmentID);
  // The services learn of a corrected consent only with the question for a token.
  if (held?.State === State && held.ConsentInitials === ConsentInitials) return held.TwilioToken;

  const { data } = yield* callApi<{ token: string }>({
    url: API_URLS.GET_VCARE_APPOINTMENT_DETAILS,
    headers: { 'Content-Type': CONTENT_TYPE },
    data: {
      meetingID: MeetingID,
      email: EmailID,
      passCode: PassCode,
      state: State,
      userInitials: ConsentInitials,
    },
    isQuiet: true,
    // Loaded ahead, the token may hang: whoever presses "Join" waits for it first.
    timeLimit: PATIENCE,
  });
  if (!data?.token) return undefined;
  const TwilioToken = data.token;
  const token = { TwilioToken, iat: new Date(), AppointmentID, State, ConsentInitials };
  yield* put(setTwilioRoomDetails({ VisitRoomTokenpapload: [...tokens, token] }));
  return TwilioToken;
}
