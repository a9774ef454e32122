import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const virtualVisitChatSlice = createSlice({
  name: 'VIRTUAL_VISIT_CHAT_REDUCER',
  initialState,
  reducers: {},
});
