import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const profileSlice = createSlice({
  name: 'PROFILE_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetProfile } = profileSlice.actions;
