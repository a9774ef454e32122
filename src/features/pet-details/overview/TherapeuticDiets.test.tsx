/*
 * Drives the diets card against the real store and a small navigation stack. open fills the store
 * with one plain medication and one diet whose DietPass ends a given number of minutes from now.
 * The tests then check where a tap leads, which filter it leaves selected, and that an expired
 * pass hides the card.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { formatDate } from '@/foundation/rules/dates';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { store } from '@/store';
import { generateFilterData } from '@/store/records/filters/generateFilterData';
import { setFiltersData, setPetRecordCenterDetails } from '@/store/records/slice';
import type { MedicationRecord } from '@/store/records/types';
import { openStack, press, route } from '@/testing/openStack';
import { TherapeuticDiets } from './TherapeuticDiets';

/**
 * A negative number puts the end in the past.
 */
function open(minutes: number) {
  const end = new Date(Date.now() + minutes * 60_000);
  // The seconds go in at the first space, so a clock text such as "3:05 PM" becomes "3:05:59 PM".
  // The end thus falls on the last second of its minute: 1 leaves about one to two minutes, and -2
  // lies one to two minutes back.
  const diet: MedicationRecord = {
    Description: 'Kidney diet',
    IsDPxeligible: true,
    DPxExpiryDate: `${formatDate(end, 'plainDay')} ${formatDate(end, 'clock').replace(' ', ':59 ')}`,
  };
  // The plain medication gives the filter something to leave out.
  const MedicationsList = [{ Description: 'Carprofen' }, diet];
  const records = {
    VisitDetails: [],
    ListLabResults: {},
    LabResults: [],
    Vaccines: {},
    VaccinesList: [],
    Medications: {},
    MedicationsList,
  };
  // Records and filters are made from the same lists, so the filter choices match what is stored.
  store.dispatch(setPetRecordCenterDetails({ ...records, ModifiedBoarderGrommers: [] }));
  store.dispatch(setFiltersData(generateFilterData(records)));
  return openStack('PetDetailsScreen', {
    screens: { PetDetailsScreen: TherapeuticDiets },
    beyond: ['PetMedicationHistory'],
  });
}

test('leads to the diets, also with two taps', async () => {
  await open(1);
  const card = screen.getByText('Therapeutic diets');
  // Both presses come before any waiting, so the second arrives while the first may still be in
  // progress.
  fireEvent.press(card);
  fireEvent.press(card);
  await waitFor(() => expect(route()).toBe('PetMedicationHistory'));
  // Gathers the selected choices of all medication filters. Exactly one must be there, so a second
  // tap may neither undo the choice nor add another.
  const chosen = store
    .getState()
    .MY_PET_REDUCER.FILTERS[RecordCategoryId.Medications]?.flatMap(({ selected }) => selected);
  expect(chosen).toMatchObject([{ label: 'Therapeutic diet' }]);
});

test('leads to all medications when they can’t be narrowed', async () => {
  await open(1);
  const { FILTERS } = store.getState().MY_PET_REDUCER;
  // Takes away the medication filters alone and keeps the others, so there is nothing to select
  // from. The tap must still navigate.
  store.dispatch(setFiltersData({ ...FILTERS, [RecordCategoryId.Medications]: null }));
  await press('Therapeutic diets');
  expect(route()).toBe('PetMedicationHistory');
});

test('a DietPass that has expired leads nowhere', async () => {
  await open(-2);
  expect(screen.queryByText('Therapeutic diets')).toBeNull();
});
