/*
 * Each password runs through every rule listed for users, and the ids it fails must match the
 * expected list, in the table's order.
 */
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { meetsPasswordRule } from './passwords';

const missedBy = (password: string) =>
  CreateAccountTexts.PASSWORDS_RULES.map(({ id }) => id).filter(
    (id) => !meetsPasswordRule(id, password),
  );

// The sixty-fold x makes 65 characters, one above the limit.
test.each([
  ['Rex-1234!', []],
  ['rex-1234!', ['capital']],
  ['Rex1234!', ['minLength']],
  [`Rex1!${'x'.repeat(60)}`, ['minLength']],
  ['Rex and 1234', ['specialChar']],
  ['Éé٣-------', ['capital', 'lowercase', 'number', 'specialChar']],
  ['', ['minLength', 'capital', 'lowercase', 'number', 'specialChar']],
])('the password "%s" misses %j', (password, missed) => {
  expect(missedBy(password)).toEqual(missed);
});
