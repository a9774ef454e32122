import assert from 'node:assert/strict';
import { sent } from '../../../e2e/app';
import { petIds } from '../../../services/data/pets';
import { A_PHOTO, handsOn, NO_PHOTO } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

/** The system's photos that have not appeared by then never will. */
const LOST_AFTER = 6000;

/**
 * A form outlasts the phone's photos, and a message that is pressed above them. Photos that an iPhone never
 * shows are given up once a finger reaches the page.
 */
export async function changePhoto(phone: Phone) {
  const { see, seeNoMore, tap, type, goBack, swipeDown, pressMessage, answerSystem } =
    handsOn(phone);
  await signIn(phone);
  await tap('home/addapet-btn');
  await type('textInput/petName', 'Fig');
  await tap('Add a Photo');
  await swipeDown('Add your pet’s photo');
  await seeNoMore('Add your pet’s photo');
  if (phone.isIphone) {
    phone.dropSystemSheet();
    await tap('Add a Photo');
    await tap('Choose from library');
    await phone.pass(LOST_AFTER);
    await swipeDown('Add a pet');
    await phone.pass(LOST_AFTER);
  }
  for (const answer of [NO_PHOTO, A_PHOTO]) {
    await tap('Add a Photo');
    await tap('Choose from library');
    await answerSystem('photos', answer);
    await see('Add a pet');
  }
  await tap('Add a Photo');
  await tap('Choose from library');
  await pressMessage('petdetail', petIds.mochi);
  await answerSystem('photos', NO_PHOTO);
  await see('Mochi, 3 years old');
  await goBack();
  await see('Change photo');
  await see('Fig');
}

/** A photo that is chosen while the line is gone is saved once the line is back. */
export async function savePhoto(phone: Phone) {
  const { see, tap, answerSystem } = handsOn(phone);
  await signIn(phone);
  phone.app.goTo('MyPetUpdatePetImage', { petId: petIds.mochi });
  await tap('Add a Photo');
  await tap('Choose from library');
  phone.line.cut();
  await answerSystem('photos', A_PHOTO);
  await see('Whoops! You’re offline.');
  phone.line.mend();
  await see('Make an appointment');
  const [photo] = await sent(phone.services, '/UploadPetImage');
  assert.match(JSON.stringify(photo.body), new RegExp(petIds.mochi));
}
