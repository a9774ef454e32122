import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Endpoint } from '@/foundation/tables/endpoints';
import { setIsAuthorized } from '../app/persistSlice';
import type { RootState } from '../slices';
import type { ApiArguments } from './Api';

/** A request that changes something, with what settles it when its answer gets lost. */
export interface ChangeRequest extends ApiArguments {
  /** The ids, or whatever tells it, that were there before the first try: by them a new one is known. */
  before?: string[];
  /** What the user wished, as the page showed it. */
  wish?: object;
}

/** A try that may be done: its answer is awaited, or was lost. */
export interface OpenChange {
  kind: string;
  request: ChangeRequest;
}

/** What a change does, and to what. */
export const kindOf = (url: Endpoint, of = '') => `${url.URI} ${of}`;

export interface OpenChanges {
  /** Oldest first. They go as soon as one of their kind is known to be done: passwords are sent, too. */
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
    /** It says nothing about the tries before. */
    changeRefused(state, { payload: kind }: PayloadAction<string>) {
      const refused = state.tries.findLast((each) => each.kind === kind);
      state.tries = state.tries.filter((each) => each !== refused);
      state.last = 'seen';
    },
    /** The sign-in has held since it was made. */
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

/** What was sent to that end, and may be done. */
export const triesOf = ({ OPEN_CHANGES }: RootState, kind: string) =>
  OPEN_CHANGES.tries.filter((each) => each.kind === kind).map(({ request }) => request);
