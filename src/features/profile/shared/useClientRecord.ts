import { useLoad, type Progress } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchProfile } from '@/store/profile/requests';

/**
 * Tells how far the client's record is, and loads it. A record that is there counts as loaded while it's
 * read anew, and the user hears of no failure.
 */
export function useClientRecord(): [Progress, () => void] {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const isOnFile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE !== null);
  const [progress, load] = useLoad((_, onFailed) => {
    if (clientId) dispatch(initFetchProfile({ clientId, onFailed, isQuiet: isOnFile }));
  });
  return [isOnFile ? 'loaded' : progress, load];
}
