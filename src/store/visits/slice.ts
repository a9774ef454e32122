import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const myScheduleSlice = createSlice({
  name: 'mySchedule',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetMySchedule } = myScheduleSlice.actions;
