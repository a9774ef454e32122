/*
 * Joins a virtual visit, leaves its room twice through push messages, and comes back by a
 * different control each time. The text typed into the chat beforehand has to be there afterwards,
 * which tells the running visit from a new one.
 */
import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

/** A virtual visit goes on below whatever a message opens, and ends only when it is asked for. */
export async function keepCall(phone: Phone) {
  const { see, tap, type, goBack, pressMessage } = handsOn(phone);
  const seeRoom = () => see('Your provider will be here shortly');
  await signIn(phone);
  await pressMessage('clientconsent', 'APT-3002');
  await tap('client-consent/select/location-drop-down');
  await tap('Texas (TX)');
  await type('client-consent/intials-val', 'mj');
  await tap('Next');
  await tap('Join now');
  await tap('Open chat');
  await type('virtualVisitChat/input', 'He limps');

  await pressMessage('petdetail', petIds.biscuit);
  await tap('Your visit is running');
  await seeRoom();
  await pressMessage('myschedule');
  await see('My Schedule');
  await tap('schedule');
  await seeRoom();
  await tap('Open chat');
  await see('He limps');
  await goBack();
  await seeRoom();

  // Going back from the room asks first: `No` stays in it, `Yes` ends the visit and uncovers the
  // page that the last message opened.
  await goBack();
  await tap('No');
  await seeRoom();
  await goBack();
  await tap('Yes');
  await see('My Schedule');
}
