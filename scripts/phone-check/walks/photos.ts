import { A_PHOTO, handsOn, NO_PHOTO } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

export async function changePhoto(phone: Phone) {
  const { see, tap, type, pressMessage, answerSystem } = handsOn(phone);
  await signIn(phone);
  await tap('home/addapet-btn');
  await type('textInput/petName', 'Fig');
  for (const answer of [NO_PHOTO, A_PHOTO]) {
    await tap('Add a Photo');
    await tap('Choose from library');
    await answerSystem('photos', answer);
    await see('Add a pet');
  }
  await see('Change photo');

  await tap('Add a Photo');
  await tap('Choose from library');
  await pressMessage('myschedule');
  await answerSystem('photos', NO_PHOTO);
  await see('My Schedule');
}
