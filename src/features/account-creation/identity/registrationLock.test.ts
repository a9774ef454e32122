/*
 * Checks the edges of the registration lock through the real store: 14 minutes still hold, exactly
 * 15 no longer do, and neither does a lock from five minutes ahead.
 */
import { store } from '@/store';
import { setIncorrectAccountCreateAttempts } from '@/store/app/persistSlice';
import { isRegistrationLocked } from './registrationLock';

const minutes = 60_000;

test.each([
  ['holds', 14 * minutes, true],
  ['is over after a quarter of an hour', 15 * minutes, false],
  ['is over when it was set by a clock that went ahead', -5 * minutes, false],
])('a lock %s', (_, age, isLocked) => {
  const now = Date.now();
  // The first reading of the clock gives the lock's start, later ones the present, so the dispatch
  // must come before the check.
  jest
    .spyOn(Date, 'now')
    .mockReturnValueOnce(now - age)
    .mockReturnValue(now);
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts: 4 }));
  expect(isRegistrationLocked()).toBe(isLocked);
});
