import { formatDate, readDate } from '@/foundation/rules/dates';
import { goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetAppoitmentTimes } from '@/store/hospitals/requests';
import {
  setFetchTwoMonthData,
  setSelectedAppointmentDate,
  setSelectedSlot,
  setSlotsCheckInTime,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';

const MINUTES_FRESH = 5;

/** Whole minutes count, and times of unknown age are fresh. */
export function areSlotsStale(slotsCheckInTime: string) {
  const loaded = readDate(slotsCheckInTime);
  return !!loaded && Math.floor((Date.now() - Number(loaded)) / 60_000) > MINUTES_FRESH;
}

/** Tells that the free times are too old to book from, and has the user choose again. */
export function useSlotRefresh() {
  const dispatch = useAppDispatch();
  const petItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);

  const refresh = () => {
    dispatch(setSlotsCheckInTime(formatDate(new Date(), 'timestamp')));
    dispatch(setFetchTwoMonthData(false));
    dispatch(setSelectedAppointmentDate(formatDate(new Date(), 'isoDay')));
    dispatch(setSelectedSlot(EMPTY_SLOT));
    dispatch(initSetAppoitmentTimes({ petItem }));
    goTo('ChoseLocations');
  };

  return () =>
    ask({
      title: '',
      message: 'Refreshing available time slots.',
      buttons: [{ text: 'Okay', onPress: refresh }],
      cancelable: false,
    });
}
