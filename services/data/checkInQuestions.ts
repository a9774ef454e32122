/*
 * Builds the check-in questions for one client from fixed texts, the client's phone numbers and
 * the items that are due. Each entry goes through `question`, which wraps the type and its extras
 * into the nested `data.datatype` shape, and the checkbox answers come from `options`, which
 * numbers them from 1. A call returns new question objects, but `dueItems` goes in as the same
 * array the caller passed, so a later change to it shows up in question 5.
 */
import type { Client } from './clients';

export interface Question {
  /**
   * Runs from 0 to 7 here and equals the entry's place in the array. A question inserted in the
   * middle shifts the ones after it, so their numbers have to move along.
   */
  questionID: number | string;
  question: string;
  /**
   * The shape of `answers` depends on `type`, hence the loose `object[]`: 'checkbox' gets numbered
   * options, 'contact' a single object with phone numbers, 'care' the due items. The 'html' and
   * 'acknowledgement' questions carry no answers at all.
   */
  data: { datatype: { type: string; answers?: object[]; placeHolder?: string } };
}

/** The eight questions before a visit; the app knows them by their position. */
export const checkInQuestions = (client: Client, dueItems: object[]): Question[] => [
  question(
    0,
    'html',
    [
      '<b>Authorization to provide care</b>',
      'I am the owner of this pet, or have the owner’s permission to make decisions about its care. I ask Lorvane to examine and treat my pet as discussed with me.',
      'The veterinary team will explain what they find, the treatment options and what these cost. I may ask questions at any time and may decline any treatment.',
      'The team will call me before doing anything that we have not discussed. If they can’t reach me and my pet’s life is in danger, they may give emergency care.',
      'Every treatment carries some risk, and results can’t be guaranteed.',
      'I will pay for the visit when I pick up my pet.',
    ]
      .map((paragraph) => `<p>${paragraph}</p>`)
      .join(''),
  ),
  question(1, 'checkbox', 'Do you have any concerns about your pet?', {
    answers: options('No concerns', 'Eating or drinking', 'Skin, coat or ears', 'Movement', {
      typed: 'Something else',
    }),
  }),
  question(2, 'checkbox', 'Has anything changed since the last visit?', {
    answers: options('No changes', 'Food', 'Home or family', { typed: 'Medication' }),
  }),
  question(3, 'text', 'What else should we know?', { placeHolder: 'Write here' }),
  question(4, 'contact', 'Who should we call about this visit?', {
    answers: [
      {
        clientWorkPhoneNumber: client.WorkPhoneNumber,
        clientCellPhoneNumber: client.CellPhoneNumber,
        clientHomePhoneNumber: client.HomePhoneNumber,
        authorized: [
          { authorizedContact: { name: 'Sam Thompson', phoneNumber: '9165550188', sortOrder: 1 } },
        ],
        others: {
          name: '',
          namePlaceHolder: 'Name',
          phoneNumber: '',
          phonePlaceHolder: 'Phone number',
        },
      },
    ],
  }),
  question(
    5,
    'care',
    'Your pet is due for the following. What would you like us to do at this visit?',
    {
      answers: dueItems,
    },
  ),
  question(6, 'checkbox', 'Would you like anything else?', {
    answers: options('Nail trim', 'Refill of a medication', 'Food', { typed: 'Something else' }),
  }),
  question(
    7,
    'acknowledgement',
    'Please don’t feed your pet after midnight before the anesthesia; water is fine. Drop-off is between 7 and 8 a.m.',
  ),
];

function question(
  questionID: number,
  type: string,
  text: string,
  more: { answers?: object[]; placeHolder?: string } = {},
): Question {
  // Spreading `more` leaves out keys that were not given instead of setting them to undefined:
  // question 7 ends up with a `datatype` that holds nothing but its `type`.
  return { questionID, question: text, data: { datatype: { type, ...more } } };
}

/** `typed`: the client may add a text. */
const options = (...answers: (string | { typed: string })[]) =>
  answers.map((answer, index) => ({
    id: index + 1,
    answer: typeof answer === 'string' ? answer : answer.typed,
    sortOrder: index + 1,
    isSelected: false,
    ...(typeof answer !== 'string' && { clientTypedText: '', placeHolder: 'Tell us more' }),
  }));
