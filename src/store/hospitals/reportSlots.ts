import { select } from 'typed-redux-saga';
import { fireAnalyticEvent, getAnalyticData } from '@/foundation/analytics';
import type { RootState } from '../slices';
import type { DaySlots } from './types';

interface ShownSlots {
  /** The selected day, when it has a free time. */
  SortedSlots: DaySlots[];
  NextAvailableDate?: string;
}

/** Reports that a hospital showed free times on the selected day, or offered a later one. */
export function* reportSlots(
  { SortedSlots, NextAvailableDate = '' }: ShownSlots,
  selectedDate = NextAvailableDate,
) {
  const signIn = yield* select((state: RootState) => state.PERSIST_REDUCER);
  const report = (kind: 'same_day' | 'next_day') =>
    fireAnalyticEvent(getAnalyticData(signIn, kind, selectedDate, NextAvailableDate));
  if (SortedSlots.length > 0) report('same_day');
  report('next_day');
}
