import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetRecordsForBoarders } from '@/store/records/requests';

/** What a boarder or groomer wants to know of the open pet; loaded here unless its overview has. */
export function useBoarderRecord() {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.MY_PET_REDUCER.BOARDERS_DETAILS);
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  const [progress, load] = useLoad((onRecordSuccess, onRecordFailure) => {
    dispatch(initGetRecordsForBoarders({ clientId, patientId, onRecordSuccess, onRecordFailure }));
  });

  const isMissing = record === null;
  useFresh(load, isMissing, `boarder record of ${patientId}`);

  return { record, progress, load };
}
