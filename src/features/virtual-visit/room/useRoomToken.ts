import { useRef, useState } from 'react';
import { store, useAppDispatch } from '@/store';
import { initGetTwilioRoomDetails } from '@/store/virtual-visit/requests';
import { setTwilioRoomDetails } from '@/store/virtual-visit/roomSlice';
import { showVisitFailure } from '../showVisitFailure';

/** What opens the room of the chosen appointment. It is kept: whoever leaves may return with it. */
export function useRoomToken() {
  const dispatch = useAppDispatch();
  const isAsking = useRef(false);
  /** What the client wants to do with the token that is on its way. */
  const next = useRef<(token: string) => void>(undefined);
  const [isLoading, setIsLoading] = useState(false);

  const ask = (isRunning: boolean) => {
    isAsking.current = isRunning;
    setIsLoading(isRunning);
  };

  return {
    isLoading,
    /** Asks for the token unless there is one or it is on its way. */
    getToken(onToken?: (token: string) => void) {
      const { VISIT_ROOM_REDUCER, CLIENT_CONSENT_REDUCER } = store.getState();
      const { MeetingID, PassCode, ConsentInitials, EmailID, State } =
        CLIENT_CONSENT_REDUCER.MeetingDetails;
      const held = VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList.findLast(
        ({ AppointmentID }) => AppointmentID === VISIT_ROOM_REDUCER.SelectedAppointmentID,
      );
      // The services learn of a corrected consent only with the question for a token.
      if (held?.State === State && held.ConsentInitials === ConsentInitials)
        return onToken?.(held.TwilioToken);
      if (onToken) next.current = onToken;
      if (isAsking.current) return;

      ask(true);
      dispatch(
        initGetTwilioRoomDetails({
          MeetingID,
          PassCode,
          ConsentInitials,
          EmailID,
          State,
          onSuccess(token) {
            ask(false);
            next.current?.(token);
            next.current = undefined;
          },
          onFailed() {
            ask(false);
            next.current = undefined;
            showVisitFailure();
          },
        }),
      );
    },
  };
}

/** The room has refused it. */
export function dropToken(refused: string) {
  const tokens = store.getState().VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList;
  const VisitRoomTokenpapload = tokens.filter(({ TwilioToken }) => TwilioToken !== refused);
  store.dispatch(setTwilioRoomDetails({ VisitRoomTokenpapload }));
}
