import type { HeaderTarget } from '@/components/contracts';
import { useAppDispatch, useAppSelector } from '@/store';
import { setPetItemInSchedule } from '@/store/scheduling/slice';

/** Where closing the wizard leads: a client returns to where the booking began, a guest to its first step. */
export function useStartingPoint() {
  const dispatch = useAppDispatch();
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const screenName = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const params = useAppSelector((state) => state.SCHEDULE_REDUCER.PARAMS_ON_CLOSE);

  return (): HeaderTarget => {
    if (!hasEmail) return 'HaveWeMet';
    if (screenName === 'Home' || screenName === 'Chat') {
      dispatch(setPetItemInSchedule({ PetItem: null }));
    }
    return { screenName, params: { referer: 'loggedInUser', ...params } };
  };
}
