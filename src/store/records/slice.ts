import { createSlice } from '@reduxjs/toolkit';

const initialState = {};

export const myPetSlice = createSlice({
  name: 'MY_PET_REDUCER',
  initialState,
  reducers: { reset: () => initialState },
});

export const { reset: resetMyPet } = myPetSlice.actions;
