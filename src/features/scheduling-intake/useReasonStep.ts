import { useEffect } from 'react';
import { useLoad } from '@/components/core/useLoad';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { initSetReasonsForVisit } from '@/store/scheduling/requests';

interface ReasonStep {
  /** The page shows the reasons. Else they are loaded ahead, and the user hears of no failure. */
  hasReasons?: boolean;
  traceName?: string;
}

/**
 * Loads what the questions about the reason build on, and measures how soon they show. Tells how far the
 * reasons are.
 */
export function useReasonStep({ hasReasons = false, traceName }: ReasonStep = {}) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  const VISIT_TYPE = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE);
  useTrace(traceName ?? `MakeAppointment${isClient ? '' : 'Guest'}.ChooseTagsIllnessInjury`);

  const [reasons, loadReasons] = useLoad((onSuccess, onFailure) => {
    dispatch(
      initSetReasonsForVisit({
        SCHEDULE_REDUCER: { VISIT_TYPE },
        onSuccess,
        onFailure,
        isQuiet: !hasReasons,
      }),
    );
  });

  useEffect(() => {
    loadReasons();
    dispatch(initSetSpecies({ isQuiet: true }));
  }, [dispatch, loadReasons]);

  return [reasons, loadReasons] as const;
}
