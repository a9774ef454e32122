import { act, fireEvent, screen } from '@testing-library/react-native';
import { goTo } from '@/navigation';
import { store } from '@/store';
import { setInvoiceAndPetItem } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { openStack } from '@/testing/openStack';
import ListTestLabResult from './ListTestLabResult';

const turnTo = (InvoicePatientId: string) =>
  store.dispatch(
    setInvoiceAndPetItem({
      InvoicePatientId,
      PetItem: { PatientGuid: InvoicePatientId } as PetItem,
    }),
  );

const found = () =>
  screen
    .queryAllByRole('button', { name: /Status/ })
    .map(({ props }) => String(props.accessibilityLabel));

test('the tests of a day are found by any part of their names', async () => {
  turnTo('biscuit');
  await openStack('PetLabRecords', { screens: { ListTestLabResult }, beyond: ['PetLabRecords'] });
  const value = [
    { LabTest: 'Glucose', Evaluation: 'Normal', LabResult: '97', LabRange: '74 - 143' },
    { LabTest: 'Heartworm antigen', Evaluation: ' ', LabRange: null },
    { LabTest: '', Evaluation: 'Negative' },
  ];
  const listLabs = { date: 'Mar 4, 2027', value };
  await act(async () => goTo('ListTestLabResult', { petId: 'biscuit', listLabs }));
  const all = [
    'Glucose, Status Normal, Range 74 - 143',
    'Heartworm antigen, Status No result',
    'Status Negative',
  ];
  expect(found()).toEqual(all);
  expect(screen.getByLabelText(all[0])).toHaveAccessibilityValue({ text: '97' });
  expect(screen.getByText('Range 74 - 143')).toBeVisible();
  // Without a name a test's history can't be looked up.
  expect(screen.getByLabelText(all[2])).toBeDisabled();

  const search = screen.getByLabelText('Search bar. Text Field');
  fireEvent.changeText(search, 'WORM a');
  expect(found()).toEqual([all[1]]);
  fireEvent.changeText(search, ' worm');
  expect(screen.getByText(/^There are no results based on your search/)).toBeVisible();
  fireEvent.press(screen.getByLabelText('Clear'));
  expect(found()).toEqual(all);
  expect(screen.getByText('3 results')).toBeVisible();

  // The laboratory goes on.
  const days = [{ ...listLabs, value: [...value, { LabTest: 'Ear cytology' }] }];
  const records = { ModifiedListLabResults: days, ModifiedBoarderGrommers: [] };
  await act(async () => void store.dispatch(setPetRecordCenterDetails(records)));
  expect(screen.getByText('4 results')).toBeVisible();
});
