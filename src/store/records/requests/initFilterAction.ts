/*
 * Turns a filter action into changes of the records state and then reports back which action ran.
 * FILTERS holds the applied choices and TEMP_FILTERS the ones being edited. The loaded record
 * center is only read; what the lists show is a second copy.
 */
import { put, select } from 'typed-redux-saga';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { clearSelectedRecordFilter, filterRecords } from '../filters/filterRecords';
import {
  clearTempFiltersData,
  setFiltersData,
  setPetRecordCenterDetailsFilter,
  setTempFiltersData,
  showFilteredRecords,
} from '../slice';
import type { RecordFilters } from '../types';

type FilterAction = {
  onSuccess?: (action: FilterAction['action']) => void;
} & (
  | { action: 'apply'; id: RecordCategoryId; FILTERS: RecordFilters }
  /** With 0, no category was open. */
  | { action: 'clear'; id: RecordCategoryId | 0 }
  | { action: 'cancel' }
);

/** Narrows a record category to what was chosen, or shows all its records again. */
export const initFilterAction = request(
  'MYPET_REDUCER/initFilterAction',
  function* initFilterActionWorker(payload: FilterAction) {
    if (payload.action === 'apply') yield* applyFilters(payload.id, payload.FILTERS);
    if (payload.action === 'clear') yield* clearFilters(payload.id);
    if (payload.action === 'cancel') yield* put(clearTempFiltersData());
    payload.onSuccess?.(payload.action);
  },
);

export function* applyFilters(id: RecordCategoryId, FILTERS: RecordFilters) {
  yield* put(setFiltersData(FILTERS));
  // Filtering starts from all loaded records, not from the shown copy, so a wider choice brings
  // records back.
  const { PET_RECORD_CENTER_DETAILS: records } = yield* select(myPet);
  const facets = FILTERS[id];
  // Without loaded records or facets the choices are stored, but the shown copy stays as it was.
  if (records && facets) {
    yield* put(showFilteredRecords({ id, records: filterRecords(records, id, facets) }));
  }
}

function* clearFilters(id: RecordCategoryId | 0) {
  const { FILTERS, PET_RECORD_CENTER_DETAILS } = yield* select(myPet);
  // An id of 0 is falsy: the choices stay, yet all records are shown again.
  const cleared = id ? clearSelectedRecordFilter(FILTERS, id) : FILTERS;
  yield* put(setFiltersData(cleared));
  yield* put(setTempFiltersData(cleared));
  yield* put(setPetRecordCenterDetailsFilter(PET_RECORD_CENTER_DETAILS));
}

const myPet = ({ MY_PET_REDUCER }: RootState) => MY_PET_REDUCER;
