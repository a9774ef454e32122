import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Conversation } from '@/platform/visit';
import { fieldSetter } from '../fieldSetter';
import type { ChatHistoryItem } from './types';

export interface VirtualVisitChatState {
  /** In order of arrival. */
  ChatHistory: ChatHistoryItem[];
  /** The joined conversation, to send through. */
  ChatConversation: Conversation | null;
}

const initialState: VirtualVisitChatState = { ChatHistory: [], ChatConversation: null };

export const virtualVisitChatSlice = createSlice({
  name: 'VIRTUAL_VISIT_CHAT_REDUCER',
  initialState,
  reducers: {
    setChatHistory(state, { payload }: PayloadAction<{ ChatHistoryItem: ChatHistoryItem }>) {
      state.ChatHistory.push(payload.ChatHistoryItem);
    },
    setChatConversation: fieldSetter<VirtualVisitChatState>()('ChatConversation'),
    resetChatHistory(state) {
      state.ChatHistory = [];
    },
  },
});

export const { setChatHistory, setChatConversation, resetChatHistory } =
  virtualVisitChatSlice.actions;
