import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

export async function readRecords(phone: Phone) {
  const { see, tap, goBack, pressMessage, answerSystem } = handsOn(phone);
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
}
