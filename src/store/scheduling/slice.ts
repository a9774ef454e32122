import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const scheduleSlice = createSlice({
  name: 'SCHEDULE_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetSchedule } = scheduleSlice.actions;
