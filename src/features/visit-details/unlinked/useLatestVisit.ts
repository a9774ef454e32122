/*
 * Returns the first recent visit in the store and requests it when there is none, with the
 * progress and a way to load again.
 */
import { useEffect } from 'react';
import { useLoad } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetRecentPetVisit } from '@/store/home/requests';

/** The open pet's latest visit; loaded here unless another page has. */
export function useLatestVisit() {
  const dispatch = useAppDispatch();
  const visit = useAppSelector((state) => state.HOME_REDUCER.RecentPetVisit.at(0));
  const patientId = useAppSelector((state) => state.HOME_REDUCER.InvoicePatientId);
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const userName = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserName);
  // Asks for a single visit, as only the first is read.
  const [progress, load] = useLoad((onSuccess, onFailed) => {
    const visit = { clientId, patientId, userName, limit: 1 };
    dispatch(initGetRecentPetVisit({ ...visit, onSuccess, onFailed }));
  }, patientId);

  const isMissing = !visit;
  // Depends on whether a visit is missing, not on the visit itself, so replacing one visit by
  // another starts no request; a change of pet without a visit does.
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, patientId, load]);

  return { visit, progress, load };
}
