/*
 * Follows documents and mails out of the app and back, with a different path on each platform.
 * Before signing in it asks for a new password and opens the mail; then it filters, downloads and
 * shares a pet's records. Push messages arrive while a sheet is open, and the page below the
 * message has to appear all the same.
 */
import { switchTo } from '../../../e2e/app';
import { signIns } from '../../../services/data/accounts';
import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

/** Android reads documents in other apps, as it does mails; an iPhone shows them itself and hands them on. */
export async function readRecords(phone: Phone) {
  const { see, tap, goBack, pressMessage, answerSystem } = handsOn(phone);
  await readMail(phone);
  await signIn(phone);
  const openRecords = () => phone.app.goTo('PetLabRecords', { petId: petIds.biscuit });
  openRecords();
  await tap('Filter  Lab records.');
  await see('Filter lab records');
  await pressMessage('myschedule');
  await see('My Schedule');

  openRecords();
  await tap('Download all');
  if (phone.isIphone) {
    await see('Biscuit_LabHistory.pdf');
    await tap('Share');
    await answerSystem('share');
    await goBack();
  } else {
    await answerSystem('activity');
  }
  await see('Lab records');

  phone.app.goTo('PetBoarderHealthInfo', { petId: petIds.biscuit });
  await tap('Share report');
  // The share sheet is still open when the session expires and the message is pressed. It is
  // answered last, and the notice about the session has to come through even so.
  await switchTo(phone.services, 'expire');
  await pressMessage('myschedule');
  await answerSystem('share');
  await see('Your session has expired.');
}

async function readMail(phone: Phone) {
  const { tap, type, answerSystem } = handsOn(phone);
  await tap('Forgot password');
  await type('forgotpassword/enter/email', signIns.maya.email);
  await tap('login/forgotpassword/submit-btn');
  await tap('Open email');
  if (!phone.isIphone) await answerSystem('activity');
}
