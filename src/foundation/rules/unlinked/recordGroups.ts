import type { RecordFilterFacet } from '@/store/records/types';
import { isOnlySearchTypeFilterSelected } from '../recordFilters';

/** Records by the value of one of their members. */
export function normalizeFilterDataByTestName<Item extends object>(
  records: readonly Item[],
  member = 'LabTest',
) {
  const groups: Partial<Record<string, Item[]>> = {};
  for (const record of records) {
    const value = String(record[member as keyof Item]);
    (groups[value] ??= []).push(record);
  }
  return groups;
}

/** The second value for a list that is narrowed by name only. */
export const getFilterDataBySelection = <Value>(
  filters: Partial<Record<number, RecordFilterFacet[] | null>>,
  value: Value,
  valueByName: Value,
  categoryId: number,
) => (isOnlySearchTypeFilterSelected(filters[categoryId] ?? null) ? valueByName : value);
