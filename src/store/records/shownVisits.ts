import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { RootState } from '../slices';
import type { VisitDetail } from './types';

const noVisits: VisitDetail[] = [];

/** The visits that one of the visit categories lists: choices made in another one don't count. */
export function shownVisits({ MY_PET_REDUCER }: RootState, id: RecordCategoryId) {
  const records =
    MY_PET_REDUCER.FILTERED_CATEGORY === id
      ? MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS_FILTER
      : MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS;
  return records?.VisitDetails ?? noVisits;
}
