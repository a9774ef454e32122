import { formatDate } from '@/foundation/rules/dates';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetAppoitmentTimes } from '@/store/hospitals/requests';
import {
  setFetchTwoMonthData,
  setSelectedAppointmentDate,
  setSelectedSlot,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';

/** Has the user choose a time, from today on and among those that are free now. */
export function useNewTimes() {
  const dispatch = useAppDispatch();
  const petItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);

  return () => {
    dispatch(setFetchTwoMonthData(false));
    dispatch(setSelectedAppointmentDate(formatDate(new Date(), 'isoDay')));
    dispatch(setSelectedSlot(EMPTY_SLOT));
    dispatch(initSetAppoitmentTimes({ petItem }));
    goTo('ChoseLocations');
  };
}
