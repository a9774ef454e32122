import { goTo, leaveTo } from '@/navigation';
import { store } from '@/store';
import { setIncorrectAccountCreateAttempts } from '@/store/app/persistSlice';

const LOCKED_FOR = 15 * 60_000;

const lock = () => store.getState().PERSIST_REDUCER.LOCKED_ACCOUNT_DETAILS;

const setFailures = (numberOfAttempts: number) =>
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts }));

/** From the fourth failed identity check on nobody creates an account here for a quarter of an hour. */
export function isRegistrationLocked() {
  const { ACCOUNTS_LOCKED_ON_TIME: since } = lock();
  if (since === null) return false;
  const age = Date.now() - Number(since);
  // A lock that begins in the future was set while the phone's clock was ahead: it doesn't count.
  if (age >= 0 && age < LOCKED_FOR) return true;
  forgetFailedChecks();
  return false;
}

export const countFailedCheck = () => setFailures(lock().INCORRECT_ATTEMPTS + 1);

export const forgetFailedChecks = () => setFailures(0);

/** Opens the page that says that the check failed. Once registration is locked, going back skips the form. */
export function openVerifyIDFailed() {
  if (isRegistrationLocked()) leaveTo('Login');
  goTo('VerifyIDFailed');
}
