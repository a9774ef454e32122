import { select } from 'typed-redux-saga';
import { fireAnalyticEvent, getAnalyticData } from '@/foundation/analytics';
import type { RootState } from '../slices';

/** Reports that a hospital showed free times on the selected day, or offered a later one. */
export function* reportSlots(isFree: boolean, selectedDate: string, nextAvailableDate: string) {
  const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER);
  const report = (kind: 'same_day' | 'next_day') =>
    fireAnalyticEvent(getAnalyticData(signIn, kind, selectedDate, nextAvailableDate));
  if (isFree) report('same_day');
  report('next_day');
}
