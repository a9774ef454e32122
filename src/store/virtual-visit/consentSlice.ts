import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MeetingDetails } from './types';

export interface ClientConsentState {
  MeetingDetails: MeetingDetails;
}

const initialState: ClientConsentState = {
  MeetingDetails: {
    AppointmentID: null,
    MeetingID: null,
    PassCode: null,
    ConsentInitials: null,
    State: null,
    EmailID: null,
    PetName: null,
    Associate: { FirstName: '', LastName: '', Type: '' },
  },
};

export const clientConsentSlice = createSlice({
  name: 'CLIENT_CONSENT_REDUCER',
  initialState,
  reducers: {
    setMeetingDetailByID(state, { payload }: PayloadAction<ClientConsentState>) {
      state.MeetingDetails = payload.MeetingDetails;
    },
  },
});

export const { setMeetingDetailByID } = clientConsentSlice.actions;
