import { useEffect } from 'react';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { initSetReasonsForVisit } from '@/store/scheduling/requests';

/** Loads what the questions about the reason build on, and measures how soon they show. */
export function useReasonStep(traceName?: string) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  const VISIT_TYPE = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE);
  useTrace(traceName ?? `MakeAppointment${isClient ? '' : 'Guest'}.ChooseTagsIllnessInjury`);

  useEffect(() => {
    dispatch(initSetReasonsForVisit({ SCHEDULE_REDUCER: { VISIT_TYPE } }));
    dispatch(initSetSpecies());
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
