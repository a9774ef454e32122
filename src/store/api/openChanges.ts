import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiArguments } from './Api';

/** A change that was sent, until it is known how it ended and the sign-in has proved to hold. */
export interface OpenChange {
  /** What it does, and to what. */
  kind: string;
  request: ApiArguments;
  isDone?: boolean;
}

export const openChangesSlice = createSlice({
  name: 'OPEN_CHANGES',
  initialState: [] as OpenChange[],
  reducers: {
    rememberChange(state, { payload }: PayloadAction<OpenChange>) {
      state.push(payload);
    },
    forgetChanges: (state, { payload: kind }: PayloadAction<string>) =>
      state.filter((change) => change.kind !== kind),
    forgetDoneChanges: (state) => state.filter(({ isDone }) => !isDone),
  },
});

export const { rememberChange, forgetChanges, forgetDoneChanges } = openChangesSlice.actions;
