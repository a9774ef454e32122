import { sent } from '../../../e2e/app';
import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

/** What a message opens, and a text of its page. */
const MESSAGES = {
  hospital: ['viewhospital', '1204', 'Hours of operation'],
  pet: ['petdetail', petIds.mochi, 'Mochi, 3 years old'],
  visits: ['myschedule', '', 'My Schedule'],
  tracker: ['visittracker', 'APT-3001', 'Appointment status'],
  consent: ['clientconsent', 'APT-3002', 'Where are you joining from?'],
} as const;

type Message = keyof typeof MESSAGES;
type Way = 'back' | 'pets' | 'schedule';

const atHome: [Message, ...Way[]][] = [
  ['hospital', 'back'],
  ['hospital', 'pets'],
  ['hospital', 'schedule', 'pets', 'pets'],
  ['pet', 'back'],
  ['visits', 'back', 'pets'],
  ['tracker', 'back', 'pets'],
  ['consent', 'back', 'pets'],
];

const inSchedule: typeof atHome = [
  ['hospital', 'back'],
  ['hospital', 'schedule'],
  ['hospital', 'pets', 'schedule', 'schedule'],
  ['pet', 'back', 'schedule'],
  ['visits', 'back'],
  ['tracker', 'back'],
  ['consent', 'back'],
];

export async function bookAtHome(phone: Phone) {
  await signIn(phone);
  await handsOn(phone).tap('Schedule');
  await book(phone, atHome);
}

export async function bookInSchedule(phone: Phone) {
  await signIn(phone);
  await handsOn(phone).tap('schedule');
  await handsOn(phone).tap('Make an appointment');
  await book(phone, inSchedule);
}

/** The booking outlasts each message, whatever leads back from it. */
async function book(phone: Phone, interruptions: typeof atHome) {
  const { see, tap, type, goBack, pressMessage } = handsOn(phone);
  await see('Which pet are we scheduling?');
  await tap('Biscuit');
  await tap('whyareyoucomingin/checkbox0');
  await tap('Continue');
  await tap('Yes, schedule a new appointment');
  await type('schedule/whatsgoingOn/screen/notes', 'Afraid of cats');
  await tap('Continue');
  await tap('d-slot-0');
  await tap('Next available vet');
  await tap('Continue');

  for (const [message, ...ways] of interruptions) {
    await see('Everything look okay?');
    const [module, id, text] = MESSAGES[message];
    await pressMessage(module, id);
    await see(text);
    for (const way of ways) await (way === 'back' ? goBack() : tap(way));
  }
  await tap('Schedule appointment');
  await see('Appointment scheduled!');
  const [{ body }] = await sent(phone.services, '/NewApppointment');
  if (!JSON.stringify(body).includes('Afraid of cats')) throw new Error('The notes were lost.');
}
