/*
 * Fills in the login form, with Maya's account by default, waits for 'Biscuit' to appear, then
 * lets LOADING pass so that delayed texts show.
 */
import { signIns } from '../../../services/data/accounts';
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';

/** Longer than any screen keeps a text back. */
export const LOADING = 3000;

export async function signIn(phone: Phone, { email, password } = signIns.maya) {
  const { see, tap, fillIn } = handsOn(phone);
  await fillIn({ 'login/password': password, 'login/email': email });
  await tap('login/button');
  await see('Biscuit');
  await phone.pass(LOADING);
}
