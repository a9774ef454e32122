import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const addPetSlice = createSlice({
  name: 'ADDPET_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetAddPet } = addPetSlice.actions;
