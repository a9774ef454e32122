import { useEffect } from 'react';
import { useLoad } from '@/components/core/useLoad';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { initSetReasonsForVisit } from '@/store/scheduling/requests';

/**
 * Loads what the questions about the reason build on, and measures how soon they show. Tells how far the
 * reasons are.
 */
export function useReasonStep(traceName?: string) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  const VISIT_TYPE = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE);
  useTrace(traceName ?? `MakeAppointment${isClient ? '' : 'Guest'}.ChooseTagsIllnessInjury`);

  const [reasons, loadReasons] = useLoad((onSuccess, onFailure) => {
    dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER: { VISIT_TYPE }, onSuccess, onFailure }));
  });

  useEffect(() => {
    loadReasons();
    dispatch(initSetSpecies());
  }, [dispatch, loadReasons]);

  return [reasons, loadReasons] as const;
}
