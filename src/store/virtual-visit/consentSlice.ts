import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const clientConsentSlice = createSlice({
  name: 'CLIENT_CONSENT_REDUCER',
  initialState,
  reducers: {},
});
