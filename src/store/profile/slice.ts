import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AddressValidationReply, PostalAddress } from './types';

/** The last answer of the address service. */
export interface ProfileState {
  ENTERED_ADDRESS: Partial<PostalAddress>;
  CORRECTED_ADDRESS: Partial<PostalAddress> | null;
}

const initialState: ProfileState = { ENTERED_ADDRESS: {}, CORRECTED_ADDRESS: {} };

export const profileSlice = createSlice({
  name: 'PROFILE_REDUCER',
  initialState,
  reducers: {
    setCorrectAddress(state, { payload }: PayloadAction<AddressValidationReply>) {
      state.ENTERED_ADDRESS = payload.EnteredAddress;
      state.CORRECTED_ADDRESS = payload.CorrectedAddress;
    },
  },
});

export const { setCorrectAddress } = profileSlice.actions;
