/*
 * Checks when a password set by a mailed link replaces, empties or leaves the kept one.
 */
import { keepCredentials, readCredentials, renewPassword } from './keptCredentials';

test.each([
  ['takes the place of the old one', 'maya@example.com', 'Maya@example.com', 'new'],
  ['leaves another client’s alone', 'maya@example.com', 'noah@example.com', 'old'],
  ['whose nobody knows ends the old one', 'maya@example.com', '', ''],
  ['may be that of a user name', 'maya', 'maya@example.com', ''],
])('a new password by mail %s', async (_, keptName, emailaddress, password) => {
  await keepCredentials({ emailaddress: keptName, password: 'old' });
  await renewPassword({ emailaddress, password: 'new' });
  // The kept name never changes. 'maya' has no '@', so it can't be compared with an address and
  // its password is emptied.
  expect(await readCredentials()).toEqual({ emailaddress: keptName, password });
});
