import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

const FOR_EVER = 1e9;

/** An outage swallows more requests than a phone sends at a time: it still reaches the services afterwards. */
export async function surviveOutage(phone: Phone) {
  await signIn(phone);
  const started = await phone.restart();
  started.line.delay('/', FOR_EVER);
  const { see, tap } = handsOn(started);
  await see('Upcoming appointments');
  await started.pass(20_000);
  started.line.delay('/', 0);
  await see('Woof. Something went wrong.');
  await tap('Close sheet');
  await tap('home/retry-pets-btn');
  await see('Biscuit');
}
