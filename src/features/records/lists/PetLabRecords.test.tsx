import { act, fireEvent, screen } from '@testing-library/react-native';
import { choosePet } from '@/components/pets/choosePet';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { store } from '@/store';
import {
  setAllPetList,
  setIsRecordScreenLoading,
  setPetItem,
  setPetList,
} from '@/store/home/slice';
import {
  setFiltersData,
  setPetRecordCenterDetails,
  setPetRecordCenterDetailsFilter,
  setTempFiltersData,
} from '@/store/records/slice';
import type { PetRecordCenter, RecordFilterFacet } from '@/store/records/types';
import { openStack, press } from '@/testing/openStack';
import PetLabRecords from './PetLabRecords';

const { dispatch, getState } = store;
const day = { date: 'Mar 4, 2027', value: [{ LabTest: 'Heartworm' }] };

const withDays = (...days: (typeof day)[]): PetRecordCenter => ({
  ModifiedListLabResults: days,
  ModifiedBoarderGrommers: [],
});

function choose(...selected: RecordFilterFacet['selected']) {
  const facet: RecordFilterFacet = {
    fieldType: 'search',
    key: 'LabTest',
    accordianTitle: 'Test name',
    options: selected,
    selected,
  };
  const filters = { ...getState().MY_PET_REDUCER.FILTERS, [RecordCategoryId.LabRecords]: [facet] };
  dispatch(setFiltersData(filters));
  dispatch(setTempFiltersData(filters));
}

const texts = [
  'Download all',
  '1 results',
  'Nothing on file',
  /^There are no results based on your search/,
  /Call your last visted hospital/,
  'Try again',
];
const seen = () => texts.filter((text) => screen.queryByText(text)).map(String);
const filter = () => screen.getByTestId(/findlocation-btn/);

beforeAll(() => void dispatch(setPetItem({ PetItem: { PatientGuid: 'rex', Name: 'Rex' } })));

test('the page says what there is, what is filtered and what failed', async () => {
  dispatch(setPetRecordCenterDetails(withDays()));
  await openStack('PetLabRecords', { screens: { PetLabRecords }, beyond: [] });
  expect(seen()).toEqual(['Nothing on file']);
  expect(filter()).toBeDisabled();
  expect(filter().props.accessibilityLabel).toBe(
    'Apply filters Disabled. Select filters to enable.',
  );

  const list = ['Download all', '1 results', String(texts[4])];
  act(() => void dispatch(setPetRecordCenterDetails(withDays(day))));
  expect(seen()).toEqual(list);
  expect(filter().props.accessibilityLabel).toBe('Filter  Lab records.');

  act(() => void dispatch(setPetRecordCenterDetails(null)));
  expect(seen()).toEqual(['Try again']);

  act(() => void dispatch(setIsRecordScreenLoading(true)));
  expect(seen()).toEqual([]);
  // What is known stays in sight while it is loaded anew.
  act(() => void dispatch(setPetRecordCenterDetails(withDays(day))));
  expect(seen()).toEqual(list);
  act(() => void dispatch(setIsRecordScreenLoading(false)));

  act(() => {
    choose({ id: 0, label: 'Parvovirus', info: 1 });
    dispatch(setPetRecordCenterDetailsFilter(withDays()));
  });
  expect(seen()).toEqual([String(texts[3])]);
  expect(filter().props.accessibilityLabel).toBe('Filter Lab records Filter applied.');
  await press(filter());
  expect(screen.getByText('Filter lab records')).toBeVisible();
});

test('a year that a filter leaves is open, also where another was closed', async () => {
  const older = { date: 'Mar 4, 2025', value: [{ LabTest: 'Parvovirus' }] };
  choose();
  dispatch(setPetRecordCenterDetails(withDays(day, older)));
  await openStack('PetLabRecords', { screens: { PetLabRecords }, beyond: [] });
  fireEvent.press(screen.getByLabelText('Expanded 2027'));

  act(() => {
    choose({ id: 0, label: 'Parvovirus', info: 1 });
    dispatch(setPetRecordCenterDetailsFilter(withDays(older)));
  });
  screen.getByLabelText('Expanded 2025');
});

test('a page that was opened before any pet shows the first one, and turns to another without a failure', async () => {
  const pets = ['Biscuit', 'Mochi'].map((Name) => ({ PatientGuid: Name, Name }));
  dispatch(setPetItem({ PetItem: null }));
  dispatch(setPetList({ data: pets }));
  dispatch(setAllPetList({ data: pets }));
  await openStack('PetLabRecords', { screens: { PetLabRecords }, beyond: [] });
  expect(getState().HOME_REDUCER.PetItem?.Name).toBe('Biscuit');

  act(() => void dispatch(setPetRecordCenterDetails(withDays(day))));
  act(() => choosePet('Mochi'));
  expect(seen()).toEqual([]);
  await act(async () => {});
});
