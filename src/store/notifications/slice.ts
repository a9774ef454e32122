import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const notificationsSlice = createSlice({
  name: 'PN_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetNotifications } = notificationsSlice.actions;
