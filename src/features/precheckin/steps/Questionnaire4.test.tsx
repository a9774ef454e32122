/*
 * Opens the fourth step in a navigation stack on the app's own store, and checks whom it offers,
 * when the client can go on and which answer comes out. Each test calls `open` first, since the
 * helpers look for elements on the current screen. `answerAfterNext` presses the button and reads
 * the answer from the parameters of the route that follows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goTo, navigationRef, type RouteParams } from '@/navigation';
import { store } from '@/store';
import type { PrecheckinQuestions } from '@/store/appointments/checkinTypes';
import { setPrecheckinQuestion } from '@/store/scheduling/slice';
import { openStack, press } from '@/testing/openStack';
import Questionnaire4 from './Questionnaire4';

/**
 * Sam has the higher `sortOrder` but stands first in the list that `open` builds, so the rows come
 * out right only if they are sorted.
 */
const sam = { name: 'Sam', phoneNumber: '9165550177', sortOrder: 2 };
const kim = { name: 'Kim', phoneNumber: '9165550188', sortOrder: 1 };

async function open(others = { name: '', phoneNumber: '' }) {
  const contacts = {
    clientWorkPhoneNumber: '',
    clientCellPhoneNumber: '9165550144',
    authorized: [{ authorizedContact2: sam }, { authorizedContact: kim }],
    others: { ...others, namePlaceHolder: 'Name', phonePlaceHolder: 'Phone number' },
  };
  // Each question sits at the index of its ID, because the step reads the fifth one by index. That
  // one has an empty list of answers, which makes the step go straight on to the sixth.
  const questions = Array.from({ length: 8 }, (_, questionID) => ({
    questionID,
    question: '',
    data: { datatype: { answers: questionID === 4 ? [contacts] : [] } },
  }));
  store.dispatch(setPrecheckinQuestion(questions as unknown as PrecheckinQuestions));
  await openStack('MySchedule', {
    screens: { Questionnaire4 },
    beyond: ['MySchedule', 'Questionnaire5', 'Questionnaire6'],
  });
  await act(async () => goTo('Questionnaire4', { key: { appointmentID: 'apt-3001' } }));
}

const choose = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
const next = () => screen.getByTestId(tID('questionnaire4/nextButton'));
/**
 * The 3 is the index of the "Other" row, the last of the four that `open` leads to: the empty work
 * number gets no row.
 */
const nameField = () => screen.getByTestId(tID('questionnaire3/addName'));
const phoneField = () => screen.getByTestId(tID('questionnaire3/addPhone'));

async function answerAfterNext() {
  await press(next());
  const { name, params } = navigationRef.getCurrentRoute()!;
  // The fifth question is left out, for nothing is due.
  expect(name).toBe('Questionnaire6');
  // The answers are looked up by the ID of their question.
  return (params as RouteParams['Questionnaire6'])?.ansRespose?.[4];
}

test('offers whom it finds on file, in their order', async () => {
  await open();
  const rows = screen.getAllByTestId(/answer_view_answer/).map(({ props }) => props.children);
  expect(rows).toEqual(['Cell', 'Authorized Contact 1', 'Authorized Contact 2', 'Other']);
  expect(next()).toBeDisabled();
  // The second press takes the choice back, so the button has to stay disabled.
  choose(/Cell/);
  choose(/Cell/);
  expect(next()).toBeDisabled();
  choose(/Kim/);
  expect(await answerAfterNext()).toEqual({
    questionID: 4,
    answers: {
      contactInfo: {
        phoneNumberType: '',
        category: 'authorizedcontact 1',
        name: 'Kim',
        phoneNumber: '9165550188',
      },
    },
  });
});

test('somebody else needs a name and a whole number', async () => {
  await open();
  choose(/Other/);
  expect(screen.queryByText('Invalid phone number.')).toBeNull();
  fireEvent.changeText(nameField(), 'Ann-Marie 2');
  expect(nameField()).toHaveDisplayValue('AnnMarie ');
  // Nine digits, one short of a whole number. The tenth clears the message below.
  fireEvent.changeText(phoneField(), '916555019');
  expect(screen.getByText('Invalid phone number.')).toBeOnTheScreen();
  expect(next()).toBeDisabled();
  fireEvent.changeText(phoneField(), '9165550199');
  expect(screen.queryByText('Invalid phone number.')).toBeNull();

  // Another row is chosen and then "Other" again: the typed contact has to survive, as the step
  // keeps it apart from the choice.
  choose(/Cell/);
  choose(/Other/);
  expect(await answerAfterNext()).toMatchObject({
    answers: {
      contactInfo: { category: 'OtherContact', name: 'AnnMarie ', phoneNumber: '9165550199' },
    },
  });
});

test('who was named before only needs to be chosen', async () => {
  // The stored contact fills both fields, so the step is ready without any typing.
  await open({ name: 'Lee', phoneNumber: '9165550177' });
  choose(/Other/);
  expect(await answerAfterNext()).toMatchObject({
    answers: { contactInfo: { name: 'Lee', phoneNumber: '9165550177' } },
  });
});
