import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { recordConstants as texts } from '@/foundation/tables/texts/recordConstants';
import type {
  FilterKey,
  FilterOption,
  RecordCenter,
  RecordFilterFacet,
  RecordFilters,
} from '../types';
import { getStatus } from './getStatus';

/** The option of the medications' type that stands for diets. */
export const THERAPEUTIC_DIET = 'Therapeutic diet';

/** What each record category can be narrowed by. Nothing is chosen yet. */
export function generateFilterData(records: RecordCenter): RecordFilters {
  const visits = visitFacets(records);
  return {
    [RecordCategoryId.MedicalSummaries]: [...visits, statusFacet(records)],
    [RecordCategoryId.VisitSummaries]: visits,
    [RecordCategoryId.TherapyReports]: visits,
    [RecordCategoryId.Invoices]: visits,
    [RecordCategoryId.LabRecords]: labFacets(records),
    [RecordCategoryId.Medications]: medicationFacets(records),
    [RecordCategoryId.Vaccines]: vaccineFacets(records),
    [RecordCategoryId.BoarderAndGroomer]: null,
    [RecordCategoryId.VisitHistory]: visits,
  };
}

function visitFacets({ VisitDetails: visits }: RecordCenter) {
  return [
    facet('TransactionTime', texts.DATE_RANGE, visits, (visit) => yearOf(visit.TransactionTime)),
    facet('HospitalName', texts.LOCATION, visits),
    facet('ClientFriendlyAppointmentReason', texts.VISIT_TYPE, visits),
  ];
}

function statusFacet({ VisitDetails }: RecordCenter) {
  const visits = [...VisitDetails].sort(
    (one, other) => (one.Status ?? Infinity) - (other.Status ?? Infinity),
  );
  return facet('Status', 'Status', visits, ({ Status }) => getStatus(Status));
}

function labFacets({ LabResults: results }: RecordCenter) {
  return [
    search('LabTest', texts.TEST_NAME, results),
    facet('Evaluation', texts.RESULT, results),
    facet('Date', texts.DATE_RANGE, results, ({ Date }) => yearOf(Date)),
  ];
}

function medicationFacets({ MedicationsList: medications }: RecordCenter) {
  const diets = medications.filter(({ IsDPxeligible }) => IsDPxeligible).length;
  return [
    search('Description', texts.MEDICATION_NAME, medications),
    facet('DateGiven', texts.DATE_RANGE, medications, ({ DateGiven }) => yearOf(DateGiven)),
    facet('Location', texts.LOCATION, medications),
    withOptions('Type', texts.TYPE, [
      { id: 0, label: 'Medication', info: String(medications.length - diets) },
      { id: 1, label: THERAPEUTIC_DIET, info: String(diets) },
    ]),
  ];
}

function vaccineFacets({ VaccinesList: vaccines }: RecordCenter) {
  return [
    search('Description', texts.VACCINE_NAME, vaccines),
    facet('DateGiven', texts.DATE_RANGE, vaccines, ({ DateGiven }) => yearOf(DateGiven)),
    facet('HospitalName', texts.LOCATION, vaccines),
  ];
}

/** One option for each label among the records, in the order of its first record. */
function facet<Item>(
  key: FilterKey & keyof Item,
  accordianTitle: string,
  items: Item[],
  labelOf: (item: Item) => unknown = (item) => item[key],
): RecordFilterFacet {
  const counts = new Map<string, number>();
  for (const item of items) {
    const label = String(labelOf(item) ?? '');
    if (label && label !== 'null') counts.set(label, (counts.get(label) ?? 0) + 1);
  }
  const options = [...counts].map(([label, info], id) => ({ id, label, info }));
  return withOptions(key, accordianTitle, options);
}

function withOptions(
  key: FilterKey,
  accordianTitle: string,
  options: FilterOption[],
): RecordFilterFacet {
  return { fieldType: 'checkbox', key, options, selected: [], accordianTitle };
}

/** The names, in their order, behind a search box. */
function search<Item>(
  key: FilterKey & keyof Item,
  accordianTitle: string,
  items: Item[],
): RecordFilterFacet {
  const names = facet(key, accordianTitle, items);
  names.options.sort((one, other) => (one.label < other.label ? -1 : 1));
  return { ...names, fieldType: 'search' };
}

/** "March 4, 2027" and "Mar 04, 2027" give "2027". */
function yearOf(date: string | undefined) {
  return date?.split(',')[1]?.trim();
}
