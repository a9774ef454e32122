import type { Client } from './clients';

export interface Question {
  questionID: number | string;
  question: string;
  data: { datatype: { type: string; answers?: object[]; placeHolder?: string } };
}

/** The eight questions before a visit; the app knows them by their position. */
export const checkInQuestions = (client: Client, dueItems: object[]): Question[] => [
  question(
    0,
    'html',
    [
      '<b>Authorization to provide care</b>',
      'I am the owner of this pet, or may decide for the owner. I ask Lorvane to examine and treat my pet as discussed with me.',
      'The veterinary team explains what it finds, which treatments there are, and what they cost. I may ask questions at any time, and may refuse a treatment.',
      'I will be called before anything is done that we have not talked about. If nobody can be reached and my pet is in danger, the team may do what keeps it alive.',
      'No treatment is without risk, and no result can be promised.',
      'I pay for the visit when my pet goes home.',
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
  question(4, 'contact', 'Whom may we call about this visit?', {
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
  question(5, 'care', 'Your pet is due for the following. What shall we do on this visit?', {
    answers: dueItems,
  }),
  question(6, 'checkbox', 'Would you like anything else?', {
    answers: options('Nail trim', 'Refill of a medication', 'Food', { typed: 'Something else' }),
  }),
  question(
    7,
    'acknowledgement',
    'Please give your pet no food after midnight before the anesthesia; water is fine. Bring it between 7 and 8 a.m.',
  ),
];

function question(
  questionID: number,
  type: string,
  text: string,
  more: { answers?: object[]; placeHolder?: string } = {},
): Question {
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
