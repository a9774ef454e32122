import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setIsAuthorized } from '../app/persistSlice';
import type { ApiArguments } from './Api';

/** A request that changes something, with what settles it when its answer gets lost. */
export interface ChangeRequest extends ApiArguments {
  /** The ids, or whatever tells it, that were there before the first try: by them a new one is known. */
  before?: string[];
  /** What the user wished, as the page showed it. */
  wish?: object;
}

/** A change that was sent, until it is known how it ended and the sign-in has proved to hold. */
export interface OpenChange {
  /** What it does, and to what. */
  kind: string;
  /** Gone as soon as it is known to be done: passwords are sent, too. */
  request?: ChangeRequest;
  /** The client has changed other things since. */
  isPast?: boolean;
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
    /** The latest try was refused, which says nothing about those before. */
    forgetLastTry(state, { payload: kind }: PayloadAction<string>) {
      const last = state.findLastIndex((change) => change.kind === kind);
      return state.filter((_, index) => index !== last);
    },
    forgetDoneChanges(state) {
      const lastDone = state.findLastIndex(({ request }) => !request);
      return state.flatMap((change, index) =>
        change.request ? { ...change, isPast: change.isPast || index < lastDone } : [],
      );
    },
  },
  extraReducers: (builder) => {
    // What a guest has sent is no change of the client's who signs in.
    builder.addCase(setIsAuthorized, (state, { payload }) => (payload ? [] : state));
  },
});

export const { rememberChange, forgetChanges, forgetLastTry, forgetDoneChanges } =
  openChangesSlice.actions;
