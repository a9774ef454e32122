/*
 * Creates an account, restarts the app, signs out and lets another user sign in, then restarts
 * once more. The newcomer's pet has to be there after the first start and gone after the change of
 * users.
 */
import { newcomer } from '../../../services/data/accounts';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

const PASSWORD = 'N3w#Paws&1';

/** A new account outlasts the app, and leaves nothing to whoever signs in next. */
export async function changeUsers(phone: Phone) {
  await createAccount(phone);
  // `restart` returns a new phone with the same memory, so the steps after it need hands of their
  // own.
  const restarted = await phone.restart();
  const { see, seeNoMore, tap } = handsOn(restarted);
  await see(newcomer.petName);
  await tap('Your account');
  await tap('Sign out');
  await signIn(restarted);
  await seeNoMore(newcomer.petName);

  // Another start reads what the phone has kept, so a pet that was gone from the page but not from
  // the memory would show up here.
  const again = handsOn(await restarted.restart());
  await again.see('Biscuit');
  await again.seeNoMore(newcomer.petName);
}

async function createAccount(phone: Phone) {
  const { see, tap, type } = handsOn(phone);
  await tap('login/createAccount');
  await type('addpet/breed/seach', newcomer.clientNumber);
  await tap('Continue');
  await type('verifyid/phonenumber', newcomer.phoneNumber);
  await type('verifyid/zipcode', newcomer.zipCode);
  await tap(newcomer.petName);
  await tap('Continue');
  await type('completeonlineprofile//email', newcomer.email);
  await type('completeonlineprofile//password', PASSWORD);
  await type('completeonlineprofile/confirmPassword', PASSWORD);
  await tap('Continue');
  await tap('reachout/optemailaction-btn');
  await tap('Continue');
  await tap('No thanks');
  await tap('No thanks');
  await see(newcomer.petName);
}
