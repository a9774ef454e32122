import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { createAccountSlice } from './account-creation/slice';
import { openChangesSlice } from './api/openChanges';
import { appSlice } from './app/appSlice';
import { persistSlice, resetPersist } from './app/persistSlice';
import { downloadsSlice } from './downloads/slice';
import { homeSlice } from './home/slice';
import { notificationsSlice } from './notifications/slice';
import { addPetSlice } from './pet-profile/slice';
import { profileSlice } from './profile/slice';
import { myPetSlice } from './records/slice';
import { scheduleSlice } from './scheduling/slice';
import { loginSlice } from './signin/slice';
import { virtualVisitChatSlice } from './virtual-visit/chatSlice';
import { clientConsentSlice } from './virtual-visit/consentSlice';
import { visitRoomSlice } from './virtual-visit/roomSlice';
import { myScheduleSlice } from './visits/slice';

/** The store's slices. Some are named differently from their key: the name begins their actions' types. */
const reducers = {
  PERSIST_REDUCER: persistSlice.reducer,
  APP_REDUCER: appSlice.reducer,
  SCHEDULE_REDUCER: scheduleSlice.reducer,
  CREATE_ACCOUNT_REDUCER: createAccountSlice.reducer,
  LOGIN_REDUCER: loginSlice.reducer,
  ADDPET_REDUCER: addPetSlice.reducer,
  HOME_REDUCER: homeSlice.reducer,
  MY_PET_REDUCER: myPetSlice.reducer,
  CLIENT_CONSENT_REDUCER: clientConsentSlice.reducer,
  VISIT_ROOM_REDUCER: visitRoomSlice.reducer,
  VIRTUAL_VISIT_CHAT_REDUCER: virtualVisitChatSlice.reducer,
  PN_REDUCER: notificationsSlice.reducer,
  PROFILE_REDUCER: profileSlice.reducer,
  MY_SCHEDULE_REDUCER: myScheduleSlice.reducer,
  DOWNLOADS_REDUCER: downloadsSlice.reducer,
  OPEN_CHANGES: openChangesSlice.reducer,
};

export type RootState = { [key in keyof typeof reducers]: ReturnType<(typeof reducers)[key]> };

const combined = combineReducers(reducers);

/** When a sign-in ends, all that was loaded and typed for the client goes; the phone's own slices stay. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (!state || !resetPersist.match(action)) return combined(state, action);
  const { PERSIST_REDUCER, APP_REDUCER } = state;
  return combined({ PERSIST_REDUCER, APP_REDUCER }, action);
}
