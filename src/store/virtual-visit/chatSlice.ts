import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Conversation } from '@/platform/visit';
import { fieldSetter } from '../fieldSetter';
import type { ChatHistoryItem } from './types';

export interface VirtualVisitChatState {
  /** In order of arrival. */
  ChatHistory: ChatHistoryItem[];
  /** The joined conversation, to send through. */
  ChatConversation: Conversation | null;
  /** Typed by the client, and not sent yet. */
  TypedMessage: string;
}

const initialState: VirtualVisitChatState = {
  ChatHistory: [],
  ChatConversation: null,
  TypedMessage: '',
};

export const virtualVisitChatSlice = createSlice({
  name: 'VIRTUAL_VISIT_CHAT_REDUCER',
  initialState,
  reducers: {
    setChatHistory(state, { payload }: PayloadAction<{ ChatHistoryItem: ChatHistoryItem }>) {
      state.ChatHistory.push(payload.ChatHistoryItem);
    },
    setChatConversation: fieldSetter<VirtualVisitChatState>()('ChatConversation'),
    setTypedMessage: fieldSetter<VirtualVisitChatState>()('TypedMessage'),
    resetChatHistory(state) {
      state.ChatHistory = [];
      state.TypedMessage = '';
    },
  },
});

export const { setChatHistory, setChatConversation, setTypedMessage, resetChatHistory } =
  virtualVisitChatSlice.actions;
