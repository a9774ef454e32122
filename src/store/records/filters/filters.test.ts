import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { addDateGroups } from '../dateGroups';
import type { FilterKey, RecordCenter, RecordFilters } from '../types';
import { clearSelectedRecordFilter, filterRecords } from './filterRecords';
import { generateFilterData } from './generateFilterData';

const visit = (TransactionTime: string, HospitalName: string | undefined, Status?: number) => ({
  TransactionTime,
  HospitalName,
  Status,
  ClientFriendlyAppointmentReason: 'Vaccination',
});
const lab = (LabTest: string, Date: string, Evaluation: string) => ({ LabTest, Date, Evaluation });
const medication = (Description: string, DateGiven: string, IsDPxeligible: boolean) => ({
  Description,
  DateGiven,
  IsDPxeligible,
  Location: 'Midtown',
});

const labs = [
  lab('Glucose', 'Mar 05, 2027', 'Normal'),
  lab('Creatinine', 'Mar 05, 2027', 'Abnormal'),
  lab('Glucose', 'Jan 12, 2026', 'Abnormal'),
];
const medications = [
  medication('Kidney diet', 'Mar 5, 2027', true),
  medication('Carprofen', 'Mar 5, 2027', false),
  medication('Carprofen', 'Jan 12, 2026', false),
];

const reply: RecordCenter = {
  VisitDetails: [
    visit('March 5, 2027', 'Midtown', 4),
    visit('February 1, 2027', undefined, 3),
    visit('January 12, 2026', 'Riverside'),
  ],
  LabResults: labs,
  ListLabResults: { 'Mar 05, 2027': labs.slice(0, 2), 'Jan 12, 2026': labs.slice(2) },
  MedicationsList: medications,
  Medications: { 'Mar 5, 2027': medications.slice(0, 2), 'Jan 12, 2026': medications.slice(2) },
  VaccinesList: [],
  Vaccines: {},
};
const records = addDateGroups(reply, null);
const filters = generateFilterData(reply);

test.each<[keyof RecordFilters, FilterKey, string[]]>([
  [1, 'TransactionTime', ['2027 (2)', '2026 (1)']],
  [1, 'HospitalName', ['Midtown (1)', 'Riverside (1)']],
  [1, 'Status', ['Available to request (2)', 'failed (1)']],
  [5, 'LabTest', ['Creatinine (1)', 'Glucose (2)']],
  [5, 'Date', ['2027 (2)', '2026 (1)']],
  [6, 'Type', ['Medication (2)', 'Therapeutic diet (1)']],
])('category %i offers what its records have under %s', (id, key, labels) => {
  const facet = filters[id]?.find((each) => each.key === key);
  expect(facet?.options.map(({ label, info }) => `${label} (${info})`)).toEqual(labels);
});

function choose(id: RecordCategoryId, choices: Partial<Record<FilterKey, string[]>>) {
  return (filters[id] ?? []).map((facet) => ({
    ...facet,
    selected: facet.options.filter(({ label }) => choices[facet.key]?.includes(label)),
  }));
}

test.each<[RecordCategoryId, Partial<Record<FilterKey, string[]>>, object]>([
  [1, {}, { VisitDetails: reply.VisitDetails }],
  [2, { TransactionTime: ['2027'] }, { VisitDetails: reply.VisitDetails.slice(0, 2) }],
  [
    1,
    { HospitalName: ['Midtown', 'Riverside'], Status: ['failed'] },
    { VisitDetails: [reply.VisitDetails[2]] },
  ],
  [
    5,
    { LabTest: ['Glucose'], Evaluation: ['Abnormal'] },
    { ModifiedListLabResults: [{ date: 'Jan 12, 2026', value: [labs[2]] }] },
  ],
  [
    5,
    { Date: ['2027'] },
    { ModifiedListLabResults: [{ date: 'Mar 5, 2027', value: labs.slice(0, 2) }] },
  ],
  [
    6,
    { Type: ['Therapeutic diet'] },
    { ModifiedMedications: [{ date: 'Mar 5, 2027', value: [medications[0]] }] },
  ],
])('category %i with %j chosen', (id, choices, expected) => {
  expect(filterRecords(records, id, choose(id, choices))).toEqual({ ...records, ...expected });
});

test('clearing a category leaves the choices of the others', () => {
  const chosen = {
    ...filters,
    1: choose(1, { Status: ['failed'] }),
    6: choose(6, { Type: ['Medication'] }),
  };
  expect(clearSelectedRecordFilter(chosen, 6)).toEqual({ ...chosen, 6: filters[6] });
  expect(clearSelectedRecordFilter(chosen, 8)).toBe(chosen);
});
