/*
 * Books one visit from each of two tabs, while push messages and a failing booking service get in
 * the way. Both walks sign in, let `prepareVisit` fill in the form and interrupt its last step,
 * then send the booking under their own kind of failure. At the end `expectOneVisit` asks the
 * services what reached them, since the page alone can't show a double booking.
 */
import assert from 'node:assert/strict';
import { sent, switchTo } from '../../../e2e/app';
import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

const READY = 'Everything look okay?';

/** Push messages: module and id, and a text of the page that opens. */
const MESSAGES = {
  hospital: ['viewhospital', '1204', 'Hours of operation'],
  pet: ['petdetail', petIds.mochi, 'Mochi, 3 years old'],
  visits: ['myschedule', '', 'My Schedule'],
  tracker: ['visittracker', 'APT-3001', 'Appointment status'],
  consent: ['clientconsent', 'APT-3002', 'Where are you joining from?'],
} as const;

type Message = keyof typeof MESSAGES;
type Way = 'back' | 'pets' | 'schedule';

/**
 * The ways are taken in order and have to end at the last step of the booking. After `hospital`,
 * the ways `schedule`, `pets`, `pets` leave for the other tab, come back, and tap the same tab
 * once more before `READY` is expected.
 */
const atHome: [Message, ...Way[]][] = [
  ['hospital', 'back'],
  ['hospital', 'pets'],
  ['hospital', 'schedule', 'pets', 'pets'],
  ['pet', 'back'],
  ['visits', 'back', 'pets'],
  ['tracker', 'back', 'pets'],
  ['consent', 'back', 'pets'],
];

/**
 * Here the booking lies in the other tab, so the long way is mirrored: `pets` leaves it, and
 * `schedule` twice leads back.
 */
const inSchedule: typeof atHome = [
  ['hospital', 'back'],
  ['hospital', 'schedule'],
  ['hospital', 'pets', 'schedule', 'schedule'],
  ['pet', 'back', 'schedule'],
  ['visits', 'back'],
  ['tracker', 'back'],
  ['consent', 'back'],
];

/** The answer to the booking gets lost. */
export async function bookAtHome(phone: Phone) {
  const { see, tap } = handsOn(phone);
  await signIn(phone);
  await tap('Schedule');
  await prepareVisit(phone, atHome);
  await switchTo(phone.services, 'lose', { path: '/NewApppointment' });
  await tap('Schedule appointment');
  await see('Appointment scheduled!');
  await expectOneVisit(phone);
}

/** The booking is refused; its second answer is slow, and somebody tries to go back meanwhile. */
export async function bookInSchedule(phone: Phone) {
  const { see, tap, goBack } = handsOn(phone);
  await signIn(phone);
  await tap('schedule');
  await tap('Make an appointment');
  await prepareVisit(phone, inSchedule);
  await switchTo(phone.services, 'next', { path: '/NewApppointment', status: 500 });
  await tap('Schedule appointment');
  await see('Woof.');
  await tap('closeBtn');
  phone.line.delay('/NewApppointment', 3000);
  await tap('Schedule appointment');
  // The answer is still held up for 3000 ms, so going back has to leave the page where it is.
  await goBack();
  await see(READY);
  await see('Appointment scheduled!');
  await expectOneVisit(phone);
}

/** Goes through a booking up to its last step. It outlasts each message, whatever leads back to it. */
async function prepareVisit(phone: Phone, interruptions: typeof atHome) {
  const { see, tap, type, goBack, swipeDown, pressMessage } = handsOn(phone);
  await see('Which pet are we scheduling?');
  await tap('Biscuit');
  await tap('whyareyoucomingin/checkbox0');
  await tap('Continue');
  await tap('Yes, schedule a new appointment');
  await type('schedule/whatsgoingOn/screen/notes', 'Afraid of cats');
  await tap('Continue');
  await tap('d-slot-0');
  await swipeDown('Next available vet', { scrolls: true });
  await tap('Next available vet');
  await tap('Continue');

  for (const [message, ...ways] of interruptions) {
    // Checked at the start of each round, this shows that the ways of the round before led back to
    // the booking. The check after the loop does the same for the last round.
    await see(READY);
    const [module, id, text] = MESSAGES[message];
    await pressMessage(module, id);
    await see(text);
    for (const way of ways) await (way === 'back' ? goBack() : tap(way));
  }
  await see(READY);
}

async function expectOneVisit({ services }: Phone) {
  const requests = await sent(services, '/NewApppointment');
  // A request that was refused with 500 booked nothing. In `bookInSchedule` two are sent and one
  // is left; a repeated request that was not refused would make it two and fail the walk.
  const visits = requests.filter(({ status }) => status !== 500);
  assert.equal(visits.length, 1);
  assert.match(JSON.stringify(visits[0].body), /Afraid of cats/);
}
