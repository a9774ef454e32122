import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const createAccountSlice = createSlice({
  name: 'CREATE_ACCOUNT_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetCreateAccount } = createAccountSlice.actions;
