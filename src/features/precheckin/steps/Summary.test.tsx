/*
 * Puts a saved check-in into the app's store, opens the summary on it and compares the texts found
 * by test ID. `show` prepares one question with its answers, and `texts` reads what is drawn, in
 * the order of the screen. The cases cover the order of options, contacts, empty answers, dosages
 * and the instructions before a surgery.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { store } from '@/store';
import type { SummaryAnswer } from '@/store/appointments/checkinTypes';
import { setSummary } from '@/store/scheduling/slice';
import { openStack } from '@/testing/openStack';
import Summary from './Summary';

const option = (answer: string, sortOrder: number, isSelected = true) => ({
  id: sortOrder,
  answer,
  sortOrder,
  isSelected,
});

/** Shows the answers to one question. */
async function show(questionID: string, answers: SummaryAnswer[], type = '', question = 'Why?') {
  // The authorization takes the first place in the list, and the question under test follows it.
  const authorization = { questionID: '0', question: '<p>I agree</p>' };
  const asked = { questionID, question, data: { datatype: { type, answers } } };
  store.dispatch(setSummary([authorization, asked]));
  await openStack('Summary', { screens: { Summary }, beyond: [] });
}

/**
 * `queryAll` gives an empty list when nothing matches, where `getAll` would throw, so a test can
 * also expect no text at all.
 */
const texts = (id: string) =>
  screen.queryAllByTestId(tID(id)).map(({ props }) => props.children as string);

test('options come by their text, those of the last question in the service’s order', async () => {
  const options = [option('apples', 2), option('Zebras', 1), option('bread', 3, false)];
  // "bread" isn't selected and has to drop out. "Zebras" comes before "apples" because capitals
  // sort first.
  await show('1', options);
  expect(texts('summary_answer')).toEqual(['Zebras', 'apples']);
  screen.unmount();
  // By text "Zebras" would be first again; here the lower `sortOrder` puts "apples" ahead.
  await show('6', [option('Zebras', 2), option('apples', 1)]);
  expect(texts('summary_answer')).toEqual(['apples', 'Zebras']);
});

test.each<[string, SummaryAnswer, string[]]>([
  ['Cell', { category: 'ClientContact', phoneNumberType: 'Cell' }, []],
  ['Home', { category: null, phoneNumberType: 'Home' }, []],
  ['Authorized Contact 2', { category: 'authorizedcontact 2', name: 'Sam' }, ['Sam']],
  ['Other', { category: 'OtherContact', name: 'Sam' }, ['Name: Sam']],
])('%s is a contact with its number', async (label, contact, names) => {
  await show('4', [{ ...contact, phoneNumber: '1 (916) 555-0188' }]);
  expect(texts('summary_answer4')).toEqual([label]);
  expect(texts('summary_name_textview')).toEqual(names);
  // The leading 1 and the brackets have to go. The pattern also allows a label that ends in a
  // colon before the number.
  expect(texts('summary_Phone_textview')[0]).toMatch(/(^|: )916-555-0188$/);
});

test.each([
  ['3', ['No answer']],
  ['5', ['None selected', 'None selected']],
  ['6', ['None selected']],
])('an empty answer to question %s is told', async (questionID, told) => {
  // Question 5 tells it twice, once for vaccines and once for parasite control.
  await show(questionID, []);
  expect(texts('not_select_view')).toEqual(told);
});

test('only what is due comes with its dosage', async () => {
  // Three statuses times three categories make nine items, of which four show a dosage. None has a
  // `sortOrder`, so they keep this order within their group, and the vaccines come first because
  // their group does.
  const items = ['Overdue', 'Due Soon', 'Current'].flatMap((status) =>
    ['Vaccination', 'ParasiteControl', 'Diet'].map((category) => ({
      category,
      status,
      dosage: `${category}, ${status}`,
    })),
  );
  await show('5', items);
  expect(texts('summary_dosage_textview')).toEqual([
    'Vaccination, Overdue',
    'Vaccination, Due Soon',
    'ParasiteControl, Overdue',
    'ParasiteControl, Due Soon',
  ]);
});

test('the instructions before a surgery are no question', async () => {
  // The expected sentence takes up the text of the question without its "Please".
  await show('7', [], 'acknowledgement', 'Please give no food.');
  expect(texts('summary_question')).toEqual([]);
  expect(texts('pre-visit/textview')).toEqual([
    'You have acknowledged the instructions to give no food.',
  ]);
  fireEvent.press(screen.getByTestId(tID('atpc')));
  expect(screen.getByText('OK')).toBeOnTheScreen();
});
