import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useFresh } from '@/components/core/useFresh';
import type { Progress } from '@/components/core/useLoad';
import type { RecordYear } from '@/components/records/LRVRecordAccordian';
import { transformData, transformVisitHistoryData } from '@/components/records/recordYears';
import { recordCategories, RecordCategoryId } from '@/foundation/tables/recordCategories';
import { store, useAppDispatch, useAppSelector, type RootState } from '@/store';
import { setIsRecordScreenLoading } from '@/store/home/slice';
import { initGetRecordCenterDetails } from '@/store/records/requests';
import { shownVisits } from '@/store/records/shownVisits';
import type {
  DateGroup,
  LabResult,
  MedicationRecord,
  VaccineRecord,
  VisitDetail,
} from '@/store/records/types';

type Dated = { TransactionTime?: string };

/** The type of a category's records. */
export type RecordOf<Id extends RecordCategoryId> = Id extends RecordCategoryId.LabRecords
  ? DateGroup<LabResult>
  : Id extends RecordCategoryId.Medications
    ? MedicationRecord & Dated
    : Id extends RecordCategoryId.Vaccines
      ? VaccineRecord & Dated
      : VisitDetail;

const none: never[] = [];

function shownRecords(state: RootState, id: RecordCategoryId): readonly object[] {
  const { record } = recordCategories[id];
  if (record === 'VisitDetails') return shownVisits(state, id);
  const records = state.MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS_FILTER?.[record];
  return (records as object[] | undefined) ?? none;
}

/** How far a category's records are. Known ones count as loaded while they are loaded anew. */
function progressOf({ HOME_REDUCER, MY_PET_REDUCER }: RootState, id: RecordCategoryId): Progress {
  const { record } = recordCategories[id];
  if (MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS?.[record] !== undefined) return 'loaded';
  return HOME_REDUCER.isRecordScreenLoading ? 'loading' : 'failed';
}

/** The open pet's records of a category, as its filter leaves them, and how far they are. */
export function useRecordList(id: RecordCategoryId) {
  const records = useAppSelector((state) => shownRecords(state, id));
  const progress = useAppSelector((state) => progressOf(state, id));
  return { records, progress };
}

/** Lists that are in order already: each step through the pet's pages draws all pages below anew. */
const grouped = new WeakMap<readonly object[], unknown>();

/** A category's records by year. */
export function getFlatListData<Id extends RecordCategoryId>(records: readonly object[], id: Id) {
  const isByDay = id === RecordCategoryId.Medications || id === RecordCategoryId.Vaccines;
  if (!grouped.has(records)) {
    const years = isByDay
      ? transformVisitHistoryData(records as DateGroup<VaccineRecord>[])
      : transformData(records as VisitDetail[]);
    grouped.set(records, years);
  }
  return grouped.get(records) as RecordYear<RecordOf<Id>>[];
}

/** Asks for all records of the open pet anew; what is shown stays until they are there. */
export function useReloadRecords() {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);

  return useCallback(
    (onEnd?: () => void) => {
      dispatch(
        initGetRecordCenterDetails({
          clientId,
          patientId,
          keepsChoices: true,
          onSuccess: onEnd,
          onFail: onEnd,
        }),
      );
    },
    [dispatch, clientId, patientId],
  );
}

/** Asks for all records after a failure, and shows placeholders meanwhile. */
export function useRetryRecords() {
  const dispatch = useAppDispatch();
  const reload = useReloadRecords();

  return useCallback(() => {
    dispatch(setIsRecordScreenLoading(true));
    reload();
  }, [dispatch, reload]);
}

/** Keeps the open pet's records true on a page that shows some of them. */
export function useFreshRecords() {
  const patientId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  const reload = useReloadRecords();
  const refresh = useCallback(() => {
    // The pet's overview may still be loading them.
    if (!store.getState().HOME_REDUCER.isRecordScreenLoading) reload();
  }, [reload]);
  useFresh(refresh, false, `records of ${patientId}`);
}

/**
 * Asks for the records whenever the page comes to the front without them. The pet's overview has loaded
 * them, unless it failed, was left before they came, or was never open.
 */
export function useMissingRecords(id: RecordCategoryId) {
  const retry = useRetryRecords();
  const ask = useCallback(() => {
    const state = store.getState();
    if (state.HOME_REDUCER.PetItem && progressOf(state, id) === 'failed') retry();
  }, [id, retry]);

  // Asks before the page is drawn, or it would show a failure first.
  useLayoutEffect(ask, [ask]);
  useFocusEffect(ask);
}
