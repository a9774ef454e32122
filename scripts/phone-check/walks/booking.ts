import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

export async function bookByTaps(phone: Phone) {
  const { see, tap, type } = handsOn(phone);
  await signIn(phone);
  await tap('Schedule');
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
  await see('Everything look okay?');
  await tap('Schedule appointment');
  await see('Appointment scheduled!');
}
