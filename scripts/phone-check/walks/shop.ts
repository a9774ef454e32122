/*
 * Signs in, taps 'Shop now' and fails, listing the opened addresses, unless one of them contains
 * 'encryptedString='.
 */
import { handsOn } from '../hands';
import type { Phone } from '../phone/startPhone';
import { signIn } from './signIn';

export async function openShop(phone: Phone) {
  const { tap } = handsOn(phone);
  await signIn(phone);
  phone.app.goTo('Shop');
  await tap('Shop now');
  if (!phone.opened.some((address) => address.includes('encryptedString='))) {
    throw new Error(`The shop does not open, only: ${phone.opened}`);
  }
}
