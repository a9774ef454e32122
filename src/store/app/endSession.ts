import type { Store } from '@reduxjs/toolkit';
import { resetHome } from '../home/slice';
import { resetSchedule } from '../scheduling/slice';
import type { RootState } from '../slices';
import { setIsLoggedOut } from './appSlice';
import { resetPersist } from './persistSlice';

/** Signs the user out. A guest's booking lives in the schedule too, and stays. */
export function endSession({
  dispatch,
  getState,
}: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  const { IS_AUTHORIZED } = getState().PERSIST_REDUCER;
  dispatch(resetPersist());
  dispatch(resetHome());
  if (IS_AUTHORIZED) dispatch(resetSchedule());
  dispatch(setIsLoggedOut(true));
}
