import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLoad, type Progress } from '@/components/core/useLoad';
import { useRefresh } from '@/components/core/useRefresh';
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

  useFocusEffect(
    useCallback(() => {
      if (!isKnown) load();
    }, [isKnown, load]),
  );
  useRefresh(load);

  return [isKnown ? 'loaded' : progress, load];
}
