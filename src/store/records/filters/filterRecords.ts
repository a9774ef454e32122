import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type {
  DateGroup,
  FilterKey,
  LabResult,
  MedicationRecord,
  PetRecordCenter,
  RecordFilterFacet,
  RecordFilters,
  VaccineRecord,
  VisitDetail,
} from '../types';
import { THERAPEUTIC_DIET } from './generateFilterData';
import { getStatus } from './getStatus';

/** The record center with one category's list narrowed to what was chosen. */
export function filterRecords(
  records: PetRecordCenter,
  id: RecordCategoryId,
  facets: RecordFilterFacet[],
): PetRecordCenter {
  switch (id) {
    case RecordCategoryId.LabRecords:
      return {
        ...records,
        ModifiedListLabResults: filterGroups(records.ModifiedListLabResults, facets),
      };
    case RecordCategoryId.Medications:
      return { ...records, ModifiedMedications: filterGroups(records.ModifiedMedications, facets) };
    case RecordCategoryId.Vaccines:
      return { ...records, ModifiedVaccines: filterGroups(records.ModifiedVaccines, facets) };
    default:
      return {
        ...records,
        VisitDetails: records.VisitDetails?.filter((visit) => passes(visit, facets)),
      };
  }
}

/** Leaves out days without a record that passes. */
function filterGroups<Item extends AnyRecord>(
  groups: DateGroup<Item>[] | undefined,
  facets: RecordFilterFacet[],
) {
  return groups
    ?.map((group) => ({ ...group, value: group.value.filter((item) => passes(item, facets)) }))
    .filter(({ value }) => value.length > 0);
}

type AnyRecord = Partial<VisitDetail & LabResult & VaccineRecord & MedicationRecord>;

/** Any of the choices of a group will do, but every group counts. */
function passes(record: AnyRecord, facets: RecordFilterFacet[]) {
  return facets.every(
    ({ key, selected }) =>
      selected.length === 0 || selected.some(({ label }) => matches(record, key, label)),
  );
}

function matches(record: AnyRecord, key: FilterKey, label: string) {
  switch (key) {
    case 'TransactionTime':
    case 'DateGiven':
    case 'Date':
      return record[key]?.includes(label);
    case 'Status':
      return getStatus(record.Status) === label;
    case 'Type':
      return Boolean(record.IsDPxeligible) === (label === THERAPEUTIC_DIET);
    default:
      return record[key] === label;
  }
}

export function hasChoices(facets: RecordFilterFacet[] | null) {
  return facets?.some(({ selected }) => selected.length > 0) ?? false;
}

/** The filters without the choices of one category. */
export function clearSelectedRecordFilter(
  filters: RecordFilters,
  id: RecordCategoryId,
): RecordFilters {
  const facets = filters[id];
  return facets ? { ...filters, [id]: facets.map((each) => ({ ...each, selected: [] })) } : filters;
}

/** New filters with what was chosen before in one category, as far as it still occurs. */
export function keepChoices(
  filters: RecordFilters,
  id: RecordCategoryId | undefined,
  before: RecordFilters,
): RecordFilters {
  const facets = id && filters[id];
  if (!facets) return filters;
  const chosen = (key: FilterKey) =>
    before[id]?.find((facet) => facet.key === key)?.selected.map(({ label }) => label);
  const kept = facets.map((facet) => ({
    ...facet,
    selected: facet.options.filter(({ label }) => chosen(facet.key)?.includes(label)),
  }));
  return { ...filters, [id]: kept };
}
