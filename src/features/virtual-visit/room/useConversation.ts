/*
 * Joins the visit's conversation for as long as the calling component is mounted, and feeds the
 * chat slice from its callbacks. Whatever belongs to a conversation not named after the MeetingID
 * is dropped. The stored conversation is emptied on a terminal error and when the effect ends.
 */
import { useEffect } from 'react';
import { formatDate } from '@/foundation/rules/dates';
import { announce } from '@/platform/accessibility';
import { joinConversation } from '@/platform/visit';
import { useAppDispatch, useAppSelector } from '@/store';
import { setChatConversation, setChatHistory } from '@/store/virtual-visit/chatSlice';
import { showVisitFailure } from '../showVisitFailure';

/** Takes part in the visit's conversation and keeps what is said there for the chat. */
export function useConversation(token: string) {
  const dispatch = useAppDispatch();
  const { MeetingID, EmailID } = useAppSelector(
    (state) => state.CLIENT_CONSENT_REDUCER.MeetingDetails,
  );

  // A new token or meeting first runs the cleanup and then joins afresh, so the callbacks compare
  // with current ids.
  useEffect(() => {
    const leave = joinConversation(token, {
      onJoined(conversation) {
        if (conversation.uniqueName === MeetingID) dispatch(setChatConversation(conversation));
      },
      onMessage({ author, body, conversationName }) {
        if (conversationName !== MeetingID) return;
        const isOwn = author === EmailID;
        const ChatHistoryItem = {
          userType: isOwn ? 'client' : 'provider',
          message: body ?? '',
          direction: isOwn ? 'flex-end' : 'flex-start',
          messageTime: formatDate(new Date(), 'clock'),
        } as const;
        dispatch(setChatHistory({ ChatHistoryItem }));
        // A message without a body is kept as an empty text but not announced, and neither are the
        // client's own.
        if (!isOwn && body) announce(`Your provider: ${body}`);
      },
      onConnectionError({ terminal }) {
        // After any other error the service connects again by itself.
        if (!terminal) return;
        showVisitFailure();
        dispatch(setChatConversation(null));
      },
    });
    return () => {
      leave();
      dispatch(setChatConversation(null));
    };
  }, [dispatch, token, MeetingID, EmailID]);
}
