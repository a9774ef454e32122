import { useCallback } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { setIsRecordScreenLoading } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import {
  initGetMyPetDetails,
  initGetRecordCenterDetails,
  initGetRecordsForBoarders,
} from '@/store/records/requests';

/**
 * Loads the care that the open pet is due for, and its records, whenever the page comes to the front. Tells
 * how far the care is.
 */
export function usePetCare({ PatientGuid: patientId }: PetItem) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const [progress, loadCare] = useLoad((onSuccess, onError) => {
    dispatch(initGetMyPetDetails({ clientId, patientId, onSuccess, onError }));
  });

  const load = useCallback(() => {
    if (!clientId) return;
    loadCare();
    dispatch(setIsRecordScreenLoading(true));
    // The pages that show the records tell if they couldn't be loaded.
    dispatch(initGetRecordCenterDetails({ clientId, patientId, isQuiet: true }));
    dispatch(initGetRecordsForBoarders({ clientId, patientId, isQuiet: true }));
  }, [dispatch, clientId, patientId, loadCare]);
  useFresh(load);

  return [progress, load] as const;
}
