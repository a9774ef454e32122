import { useNewTimes } from '@/components/wizard/useNewTimes';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { ask } from '@/platform/alert';
import { useAppDispatch } from '@/store';
import { setSlotsCheckInTime } from '@/store/scheduling/slice';

const MINUTES_FRESH = 5;

/** Whole minutes count, and times of unknown age are fresh. */
export function areSlotsStale(slotsCheckInTime: string) {
  const loaded = readDate(slotsCheckInTime);
  return !!loaded && Math.floor((Date.now() - Number(loaded)) / 60_000) > MINUTES_FRESH;
}

/** Tells that the free times are too old to book from, and has the user choose again. */
export function useSlotRefresh() {
  const dispatch = useAppDispatch();
  const chooseNewTime = useNewTimes();

  const refresh = () => {
    dispatch(setSlotsCheckInTime(formatDate(new Date(), 'timestamp')));
    chooseNewTime();
  };

  return () =>
    ask({
      title: '',
      message: 'Refreshing available time slots.',
      buttons: [{ text: 'Okay', onPress: refresh }],
      cancelable: false,
    });
}
