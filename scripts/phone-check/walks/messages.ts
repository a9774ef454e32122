import { petIds } from '../../../services/data/pets';
import { handsOn, messageFor } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

/** A message opens its page when it starts the app, and when the line was gone. */
export async function openMessages(phone: Phone) {
  await signIn(phone);
  const started = await phone.restart(messageFor('petdetail', petIds.mochi));
  const { see, goBack, pressMessage } = handsOn(started);
  await see('Mochi, 3 years old');
  await goBack();
  await see('Upcoming appointments');

  started.line.cut();
  await pressMessage('clientconsent', 'APT-3002');
  await see('Whoops! You’re offline.');
  started.line.mend();
  await see('Where are you joining from?');
}
