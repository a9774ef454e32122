/*
 * Drives the filter sheet through its route above the lab records and reads the outcome from the
 * store. Two lab results are enough to tell filtered from unfiltered: each has its own test name
 * and result, and both fall in 2027. Before each test the records and the filter options made from
 * them are stored anew, then the stack is opened.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { store } from '@/store';
import { addDateGroups } from '@/store/records/dateGroups';
import { generateFilterData } from '@/store/records/filters/generateFilterData';
import { setFiltersData, setPetRecordCenterDetails } from '@/store/records/slice';
import type { RecordCenter } from '@/store/records/types';
import { openStack, press, route } from '@/testing/openStack';
import RecordsFilter from '../unlinked/RecordsFilter';

const labs = [
  { LabTest: 'Glucose', Date: 'Mar 05, 2027', Evaluation: 'Normal' },
  { LabTest: 'Heartworm', Date: 'Jan 12, 2027', Evaluation: 'Negative' },
];
/**
 * Holds the same two results twice, as a flat list and grouped by date.
 */
const records: RecordCenter = {
  VisitDetails: [],
  LabResults: labs,
  ListLabResults: { 'Mar 05, 2027': [labs[0]], 'Jan 12, 2027': [labs[1]] },
  Medications: {},
  MedicationsList: [],
  Vaccines: {},
  VaccinesList: [],
};

beforeEach(async () => {
  store.dispatch(setPetRecordCenterDetails(addDateGroups(records, null)));
  store.dispatch(setFiltersData(generateFilterData(records)));
  await openStack('PetLabRecords', { screens: { RecordsFilter }, beyond: ['PetLabRecords'] });
});

const openFilter = (referer = RecordCategoryId.LabRecords) =>
  act(async () => goTo('RecordsFilter', { petId: 'biscuit', referer }));
const isOpen = () => route() === 'RecordsFilter';
/**
 * Flattens the date groups into test names in their order, so the unfiltered list reads Glucose,
 * Heartworm.
 */
const shownTests = () =>
  store
    .getState()
    .MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS_FILTER?.ModifiedListLabResults?.flatMap(({ value }) =>
      value.map(({ LabTest }) => LabTest),
    );

test('what was chosen counts once it is applied, until it is cleared', async () => {
  await openFilter();
  expect(screen.getByText('Filter lab records')).toBeTruthy();
  expect(screen.getByLabelText('Apply filters. Disabled.')).toBeDisabled();
  await press(/^Glucose/);
  // A search hides options, not choices.
  fireEvent.changeText(screen.getByTestId(tID('filter-search/medication-history')), 'HEART');
  expect(screen.queryByLabelText(/^Glucose/)).toBeNull();
  // Closing without applying must leave the list whole, although Glucose was chosen.
  await press('Close sheet');
  expect([isOpen(), shownTests()]).toEqual([false, ['Glucose', 'Heartworm']]);

  await openFilter();
  // Still disabled on reopening, so the choice that was not applied is gone.
  expect(screen.getByLabelText('Apply filters. Disabled.')).toBeTruthy();
  // Heartworm on, Glucose on, Glucose off: only Heartworm is left to apply, which also shows that
  // a second press takes a choice back.
  await press(/^Heartworm/);
  await press(/^Glucose/);
  await press(/^Glucose/);
  await press('Apply filters. Enabled.');
  expect([isOpen(), shownTests()]).toEqual([false, ['Heartworm']]);

  await openFilter();
  // An applied choice, unlike a dropped one, is there again when the sheet opens.
  expect(screen.getByLabelText(/^Heartworm/)).toBeChecked();
  await press('Clear filters.');
  expect([isOpen(), shownTests()]).toEqual([false, ['Glucose', 'Heartworm']]);
});

test('one facet is open at a time, and new records leave what was chosen', async () => {
  await openFilter();
  await press(/^Year Collapsed/);
  // Opening Year has closed the test names, which were open from the start.
  expect(screen.queryByLabelText(/^Glucose/)).toBeNull();
  screen.getByLabelText('2027 not selected. Double-tap to select.');
  await press(/^Year .*Expanded/);
  // Pressing the open heading closes it and opens no other, so not one check box remains.
  expect(screen.queryByRole('checkbox')).toBeNull();

  await press(/^Result Collapsed/);
  await press(/^Normal/);
  const [, heartworm] = labs;
  // The added result brings an option, Low, that did not exist when the sheet was opened.
  const newRecords = { ...records, LabResults: [...labs, { ...heartworm, Evaluation: 'Low' }] };
  // Replaces the stored filters while the sheet is open with a choice not yet applied; Normal has
  // to survive that and Low has to appear unchosen.
  await act(async () => void store.dispatch(setFiltersData(generateFilterData(newRecords))));
  expect(screen.getByLabelText(/^Normal/)).toBeChecked();
  expect(screen.getByLabelText(/^Low/)).not.toBeChecked();
});

// This category gets no options from the records above, so applying stays disabled while clearing
// still runs and closes the sheet.
test('a category without anything to choose can still be cleared', async () => {
  await openFilter(RecordCategoryId.BoarderAndGroomer);
  expect(screen.getByLabelText('Apply filters. Disabled.')).toBeTruthy();
  await press('Clear filters.');
  expect(isOpen()).toBe(false);
});
