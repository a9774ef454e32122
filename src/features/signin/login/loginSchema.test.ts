/*
 * Checks which names the sign-in form accepts and how an accepted name is sent to the services.
 */
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { LoginSchema, withDomain } from './loginSchema';

it.each([
  ['petowner1', 'extranet\\petowner1'],
  ['extranet\\petowner1', 'extranet\\extranet\\petowner1'],
  ['maya@example.com', 'maya@example.com'],
  ["o'neil+pets@example.com", "o'neil+pets@example.com"],
])('signs %s in as %s', (typed, sent) => {
  expect(LoginSchema.isValidSync({ emailaddress: typed, password: 'x' })).toBe(true);
  expect(withDomain(typed)).toBe(sent);
});

// A space inside, a space at the end, and a plus sign in a name that is no e-mail address.
it.each(['maya jones', 'maya@example.com ', 'maya+pets'])('refuses the name "%s"', (typed) => {
  expect(() => LoginSchema.validateSync({ emailaddress: typed, password: 'x' })).toThrow(
    LoginTexts.USERNAME_RULE,
  );
});
