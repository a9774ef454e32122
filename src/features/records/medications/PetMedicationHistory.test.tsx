import { act, screen } from '@testing-library/react-native';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { store } from '@/store';
import { setPetItem } from '@/store/home/slice';
import {
  setFiltersData,
  setPetRecordCenterDetails,
  setPetRecordCenterDetailsFilter,
} from '@/store/records/slice';
import type { FilterOption, MedicationRecord, RecordFilterFacet } from '@/store/records/types';
import { openStack } from '@/testing/openStack';
import PetMedicationHistory from './PetMedicationHistory';

const { dispatch, getState } = store;

function chooseIn(...keys: RecordFilterFacet['key'][]) {
  const choice: FilterOption = { id: 0, label: 'x', info: 1 };
  const facets = (['Description', 'DateGiven', 'Location', 'Type'] as const).map((key) => ({
    fieldType: 'search' as const,
    key,
    accordianTitle: key,
    options: [choice],
    selected: keys.includes(key) ? [choice] : [],
  }));
  act(() => {
    dispatch(
      setFiltersData({
        ...getState().MY_PET_REDUCER.FILTERS,
        [RecordCategoryId.Medications]: facets,
      }),
    );
  });
}

const diet = (Description: string, facts: Partial<MedicationRecord>): MedicationRecord => ({
  Description,
  DateGiven: 'Mar 04, 2027',
  IsDPxeligible: true,
  DPxExpiryDate: '1/2/2028 3:04:05 PM',
  ...facts,
});

test('a diet shows its card, and the search for one name shows dates', async () => {
  const value = [
    diet('Carprofen', { IsDPxeligible: false }),
    diet('Kidney diet', { IsDPxExpiry: false }),
    diet('Liver diet', { IsDPxExpiry: true }),
  ];
  const ModifiedMedications = [{ date: 'Mar 4, 2027', value }];
  dispatch(setPetRecordCenterDetails({ ModifiedMedications, ModifiedBoarderGrommers: [] }));
  store.dispatch(setPetItem({ PetItem: { PatientGuid: 'rex', Name: 'Rex' } }));
  await openStack('PetMedicationHistory', { screens: { PetMedicationHistory }, beyond: [] });

  expect(screen.getAllByText('Download DietPass (PDF)')).toHaveLength(2);
  expect(screen.getAllByText('Valid until: Jan 2, 2028')).toHaveLength(1);
  expect(screen.getAllByText('Expired')).toHaveLength(1);

  const titles = () => [
    screen.queryAllByText(/diet$/).length,
    screen.queryAllByText('Mar 4, 2027').length,
  ];
  expect(titles()).toEqual([2, 0]);
  // The cards keep their names when two were found, or when the filter belongs to another category.
  chooseIn('Description', 'Type');
  expect(titles()).toEqual([2, 0]);

  const found = [{ date: 'Mar 4, 2027', value: value.slice(1, 2) }];
  act(
    () =>
      void dispatch(
        setPetRecordCenterDetailsFilter({
          ModifiedMedications: found,
          ModifiedBoarderGrommers: [],
        }),
      ),
  );
  expect(titles()).toEqual([0, 1]);
  chooseIn('Description', 'Location');
  expect(titles()).toEqual([1, 0]);
});
