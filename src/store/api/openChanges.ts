import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Endpoint } from '@/foundation/tables/endpoints';
import { setIsAuthorized } from '../app/persistSlice';
import type { RootState } from '../slices';
import type { ApiArguments } from './Api';

/** A request that changes something, with what helps to find out whether it was done. */
export interface ChangeRequest extends ApiArguments {
  /** The ids that were there before the first try: any other one is new. */
  before?: string[];
  /** What the user wished, as the page showed it. */
  wish?: object;
}

/** A try that may be done: its answer is awaited, or was lost. */
export interface OpenChange {
  kind: string;
  request: ChangeRequest;
}

/** The same for all tries of one change: what is done, and to what. */
export const kindOf = (url: Endpoint, of = '') => `${url.URI} ${of}`;

export interface OpenChanges {
  /** Oldest first. All of a kind go as soon as one is known to be done: some hold a password. */
  tries: OpenChange[];
  /** What became of the latest change, for a client who is signed out before he has seen it. */
  last: 'sent' | 'made' | 'seen';
}

const initialState: OpenChanges = { tries: [], last: 'seen' };

export const openChangesSlice = createSlice({
  name: 'OPEN_CHANGES',
  initialState,
  reducers: {
    changeSent(state, { payload }: PayloadAction<OpenChange>) {
      state.tries.push(payload);
      state.last = 'sent';
    },
    changeMade(state, { payload: kind }: PayloadAction<string>) {
      state.tries = state.tries.filter((each) => each.kind !== kind);
      state.last = 'made';
    },
    /** Closes the latest try alone: its refusal says nothing about those before. */
    changeRefused(state, { payload: kind }: PayloadAction<string>) {
      const refused = state.tries.findLast((each) => each.kind === kind);
      state.tries = state.tries.filter((each) => each !== refused);
      state.last = 'seen';
    },
    /** The services have taken the sign-in since the change was made. */
    changeSeen(state) {
      if (state.last === 'made') state.last = 'seen';
    },
  },
  extraReducers: (builder) => {
    // What a guest has sent is no change of the client's who signs in.
    builder.addCase(setIsAuthorized, (state, { payload }) => (payload ? initialState : state));
  },
});

export const { changeSent, changeMade, changeRefused, changeSeen } = openChangesSlice.actions;

/** The requests of one kind that may be done. */
export const triesOf = ({ OPEN_CHANGES }: RootState, kind: string) =>
  OPEN_CHANGES.tries.filter((each) => each.kind === kind).map(({ request }) => request);
