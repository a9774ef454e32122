import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const homeSlice = createSlice({
  name: 'CREATE_HOME_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetHome } = homeSlice.actions;
