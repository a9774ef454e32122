import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const visitRoomSlice = createSlice({
  name: 'VISIT_ROOM_REDUCER',
  initialState,
  reducers: {},
});
