import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetAppoitmentTimes } from '@/store/hospitals/requests';
import { forgetSlot } from '@/store/scheduling/slice';

/** Has the user choose a time, from today on and among those that are free now. */
export function useNewTimes() {
  const dispatch = useAppDispatch();
  const petItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);

  return () => {
    dispatch(forgetSlot());
    dispatch(initSetAppoitmentTimes({ petItem }));
    goTo('ChoseLocations');
  };
}
