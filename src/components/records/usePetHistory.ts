import { useEffect, useMemo } from 'react';
import { useLoad, type Progress } from '@/components/core/useLoad';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { initGetPetHistoryByDescription } from '@/store/records/requests';
import type { HistoryTransaction, HistoryType, HistoryYear } from '@/store/records/types';
import type { RecordYear } from './LRVRecordAccordian';

export interface History {
  progress: Progress;
  /** The newest year first. */
  years: RecordYear<HistoryTransaction>[];
  reload: () => void;
}

/**
 * All that a pet, by default the open one, ever got or was tested for under one name; asked for as
 * soon as it is looked at. Without a name there is nothing to ask for.
 */
export function usePetHistory(
  type: HistoryType,
  description: string | undefined,
  pet?: PetItem,
): History {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const openPet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const patientId = (pet ?? openPet)?.PatientGuid;
  const stored = useAppSelector((state) => state.MY_PET_REDUCER.PET_HISTORY_BY_DESCRIPTION);
  const subject = [patientId, type, description].join();

  const [progress, reload] = useLoad((onSuccess, onFail) => {
    if (!description) return onSuccess();
    dispatch(
      initGetPetHistoryByDescription({
        clientId,
        patientId,
        type,
        description,
        onSuccess,
        onFail,
      }),
    );
  }, subject);
  useEffect(reload, [reload, subject]);

  const isThis = stored?.description === description && stored?.type === type;
  const data = progress === 'loaded' && isThis ? stored.data : undefined;
  const years = useMemo(() => groupTransactionsByYear(data), [data]);
  return { progress, years, reload };
}

/** The newest year first, and open; in each, the records as the services order them. */
export function groupTransactionsByYear(
  history: readonly HistoryYear[] = [],
): RecordYear<HistoryTransaction>[] {
  const years = new Map<string, HistoryTransaction[]>();
  for (const { Year, Transactions } of history) {
    const year = String(Year ?? 'Undated');
    years.set(year, [...(years.get(year) ?? []), ...(Transactions ?? [])]);
  }
  return [...years]
    .sort(([one], [other]) => (Number(other) || 0) - (Number(one) || 0))
    .map(([year, transactions], index) => ({ year, transactions, isExpand: index === 0 }));
}
