import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LoggedNotification } from './types';

export interface NotificationsState {
  /** The received messages, newest first. */
  pushNotifications: LoggedNotification[];
}

const initialState: NotificationsState = { pushNotifications: [] };

export const notificationsSlice = createSlice({
  name: 'PN_REDUCER',
  initialState,
  reducers: {
    /** Puts the entries before the others. */
    setPushNotifications(state, { payload }: PayloadAction<LoggedNotification[]>) {
      state.pushNotifications.unshift(...payload);
    },
    clearPushNotifications(state) {
      state.pushNotifications = [];
    },
  },
});

export const { setPushNotifications, clearPushNotifications } = notificationsSlice.actions;
