/*
 * Runs both schemas over tables that pair a text with the verdict expected.
 */
import { EnterClientIdSchema, SignupEmailIDSchema } from './schemas';

// The domain may have one or two labels before its ending, so the three in a.b.c.com are refused.
// Bracketed numbers are checked by digit count alone: 999 passes.
it.each([
  ['maya@example.com', true],
  ["o'neil+pets@mail.example.com", true],
  ['"maya jones"@example.com', true],
  ['maya@[10.0.0.999]', true],
  ['maya@a.b.c.com', false],
  ['maya@example.c0m', false],
  ['maya..jones@example.com', false],
  ['maya@example.com ', false],
])('takes %s as an e-mail address: %s', (email, isValid) => {
  expect(SignupEmailIDSchema.isValidSync({ email })).toBe(isValid);
});

it.each([
  ['AB12', true],
  ['ABCD', false],
  ['1234', false],
  ['AB-12', false],
])('takes %s as a client number: %s', (lorvaneClientId, isValid) => {
  expect(EnterClientIdSchema.isValidSync({ lorvaneClientId })).toBe(isValid);
});
