import { forgetCredentials, isKeptFor, readCredentials } from '@/foundation/device/keptCredentials';
import { store } from '@/store';
import {
  setBiometricAuth,
  setBiometricCheck,
  setBiometricEnabledStatus,
  setRememberMe,
} from '@/store/app/persistSlice';
import type { UserInfo } from '@/store/signin/types';

/** The phone no longer knows a user whose account is gone; another one's sign-in stays on it. */
export async function forgetOwner(user: UserInfo | null) {
  const kept = await readCredentials();
  if (!kept || !isKeptFor(user, kept)) return;
  store.dispatch(setRememberMe(false));
  store.dispatch(setBiometricAuth(false));
  store.dispatch(setBiometricEnabledStatus(false));
  store.dispatch(setBiometricCheck(false));
  await forgetCredentials();
}
