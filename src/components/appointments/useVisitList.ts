import { useFresh } from '@/components/core/useFresh';
import { useLoad, type Progress } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/** How far the client's upcoming visits are, on pages that show some of what Home has loaded. */
export function useVisitList(): [Progress, () => void] {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const isKnown = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS !== null);
  const [progress, load] = useLoad((onSuccess, onFailure) => {
    dispatch(initSetAppointments({ clientId, onSuccess, onFailure }));
  });

  useFresh(load, !isKnown, 'visits');

  return [isKnown ? 'loaded' : progress, load];
}
