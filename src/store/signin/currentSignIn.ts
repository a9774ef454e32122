import type { RootState } from '../slices';

/** When it changes during a request, the answer was for somebody who has left. */
export const currentSignIn = (state: RootState) => state.PERSIST_REDUCER.USER_INFO;
