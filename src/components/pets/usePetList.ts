import { useEffect, useRef } from 'react';
import { useLoad, type Progress } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchPetList } from '@/store/home/requests';
import { useFreshPets } from './useFreshPets';

/** How far the client's pets are. They are loaded unless another page has done so, or if their list `lacksOne`. */
export function usePetList({ lacksOne = false } = {}): [Progress, () => void] {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const userId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserMembershipId);
  const isKnown = useAppSelector((state) => state.HOME_REDUCER.AllPetList.length > 0) && !lacksOne;
  const isLoading = useAppSelector((state) => state.HOME_REDUCER.petListLoading);
  const [progress, load] = useLoad((onSuccess, onFailed) => {
    dispatch(initFetchPetList({ clientId, userId, onSuccess, onFailed }));
  });
  useFreshPets();

  // Another page may have failed to load the pets: an empty list doesn't mean that there are none.
  const isAsked = useRef(false);
  useEffect(() => {
    if (isAsked.current || isLoading || isKnown) return;
    isAsked.current = true;
    load();
  }, [isLoading, isKnown, load]);

  return [isKnown ? 'loaded' : progress, load];
}
