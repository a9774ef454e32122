import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { CONTENT_TYPE } from '@/foundation/tables/virtualVisit';
import { callApi } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { setTwilioRoomDetails } from '../roomSlice';
import type { MeetingDetails } from '../types';

interface RoomDetails extends Pick<
  MeetingDetails,
  'MeetingID' | 'PassCode' | 'ConsentInitials' | 'EmailID' | 'State'
> {
  onSuccess?: (token: string) => void;
  onFailed: () => void;
}

const room = (state: RootState) => state.VISIT_ROOM_REDUCER;

/** Gets the token that opens the visit's room; it joins the list of tokens. */
export const initGetTwilioRoomDetails = request(
  'VISIT_ROOM_REDUCER/initTwilioRoomDetails',
  function* initGetTwilioRoomDetailsWorker({ onSuccess, onFailed, ...meeting }: RoomDetails) {
    const { SelectedAppointmentID } = yield* select(room);
    const { data } = yield* callApi<{ token: string }>({
      url: API_URLS.GET_VCARE_APPOINTMENT_DETAILS,
      headers: { 'Content-Type': CONTENT_TYPE },
      data: {
        meetingID: meeting.MeetingID,
        email: meeting.EmailID,
        passCode: meeting.PassCode,
        state: meeting.State,
        userInitials: meeting.ConsentInitials,
      },
    });
    if (!data?.token) return onFailed();
    const { VisitRoomDetailsTokenList } = yield* select(room);
    yield* put(
      setTwilioRoomDetails({
        VisitRoomTokenpapload: [
          ...VisitRoomDetailsTokenList,
          {
            TwilioToken: data.token,
            iat: new Date(),
            AppointmentID: SelectedAppointmentID,
            State: meeting.State,
            ConsentInitials: meeting.ConsentInitials,
          },
        ],
      }),
    );
    onSuccess?.(data.token);
  },
);
