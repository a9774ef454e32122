/*
 * Puts a visit into the real store, renders both cards and compares all visible texts in order.
 * The cases are no visit, a fairly full one and one with little more than a date.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setSelectedVisitDetails } from '@/store/records/slice';
import type { VisitSummary } from '@/store/records/types';
import VisitSummaryModel from './VisitSummaryModel';

/**
 * Makes a potassium test in which just the evaluation, the result and the range vary.
 */
const lab = (Evaluation: string, LabResult: string, LabRange: string) => ({
  LabTest: 'Potassium',
  Evaluation,
  LabResult,
  LabRange,
});

/**
 * The first lab stands for nothing measured; the second has zeros inside 10.000 and at the start
 * of its range that must survive. Medications and Location are left out on purpose of the expected
 * texts: a notice replaces the one, and the other keeps its bare title.
 */
const visit: VisitSummary = {
  InvoiceId: 'inv',
  AppointmentReasonText: 'Vomiting',
  DoctorName: 'Dr. Fischer',
  VisitDate: 'March 3, 2024',
  VisitTime: '10:00 AM',
  LabList: [
    lab('', '0.000', '0.000 - 0.000'),
    lab('Above normal', '10.000 mmol/L', '0.000 - 5.500'),
  ],
  VaccineList: [{ Description: 'Rabies' }],
};

const when = ['Date and time', 'Mar 3, 2024 at 10:00 a.m. ', 'Location'];

test.each<[string, VisitSummary | null, string[]]>([
  ['no visit', null, ['Visit details', 'Medical details']],
  [
    'a visit',
    visit,
    [
      ...['Visit details', 'Vomiting', 'Dr. Fischer', ...when, 'Medical details'],
      ...['Medications', 'No medications', 'Vaccines', 'Rabies', 'Lab results'],
      ...['Potassium', 'Lab results', 'N/A', 'Lab range', 'N/A'],
      ...['Potassium', 'Above normal', 'Lab results', '10.000 mmol/L'],
      ...['Lab range', '0.000 - 5.500'],
    ],
  ],
  [
    'a visit of which little is known',
    { InvoiceId: 'inv', VisitDate: 'March 3, 2024', VisitTime: null },
    [
      ...['Visit details', 'Date and time', 'Mar 3, 2024', 'Location', 'Medical details'],
      ...['Medications', 'No medications', 'Vaccines', 'No vaccines', 'Lab results', 'No labs'],
    ],
  ],
])('%s on two cards', (_, selected, texts) => {
  // Each case overwrites the selected visit, so none depends on what the one before left in the
  // shared store.
  store.dispatch(setSelectedVisitDetails(selected));
  render(
    <Provider store={store}>
      <VisitSummaryModel />
    </Provider>,
  );
  // The pattern needs at least one character, so the empty evaluation of the first lab doesn't
  // appear in the list.
  expect(screen.getAllByText(/./).map((each) => each.props.children)).toEqual(texts);
});
