/*
 * Checks that a typed phone number loses its country code and stray characters, and gets a dash
 * only once a digit follows.
 */
import { applyMask, phoneMask } from './mask';

test.each([
  ['5555550123', '555-555-0123'],
  ['(555) 555 0123 ext. 9', '555-555-0123'],
  ['+1 (916) 555-0101', '916-555-0101'],
  ['٥٥٥۵', '555-5'],
  ['555', '555'],
  ['5555', '555-5'],
  ['555-', '555'],
  ['none', ''],
])('a phone number typed as "%s" reads "%s"', (typed, shown) => {
  expect(applyMask(typed, phoneMask)).toBe(shown);
});
