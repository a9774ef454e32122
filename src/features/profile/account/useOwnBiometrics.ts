import { useEffect } from 'react';
import { isKeptFor, keepCredentials, readCredentials } from '@/foundation/device/keptCredentials';
import { store, useAppDispatch, useAppSelector } from '@/store';
import {
  setBiometricAuth,
  setBiometricCheck,
  setBiometricEnabledStatus,
  setBiometricToggleStatus,
  setRememberMe,
  setSkipBiometricAuth,
} from '@/store/app/persistSlice';

const persisted = () => store.getState().PERSIST_REDUCER;

/** A phone knows the finger or face of one user: the one whose sign-in it keeps. */
async function isAnothersPhone() {
  const kept = await readCredentials();
  return !!kept && !isKeptFor(persisted().USER_INFO, kept);
}

/** Whether this client signs in by finger or face, and the way to change that. */
export function useOwnBiometrics() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_TOGGLE_STATUS);
  const isInUse = useAppSelector(
    ({ PERSIST_REDUCER: phone }) => phone.BIOMETRIC_AUTH && phone.BIOMETRIC_ENABLED_STATUS,
  );

  useEffect(() => {
    let isCurrent = true;
    isAnothersPhone().then((isAnothers) => {
      if (isCurrent) dispatch(setBiometricToggleStatus(isInUse && !isAnothers));
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isInUse]);

  const set = (isWanted: boolean) => {
    dispatch(setSkipBiometricAuth(!isWanted));
    dispatch(setBiometricToggleStatus(isWanted));
    dispatch(setBiometricAuth(isWanted));
    dispatch(setBiometricEnabledStatus(isWanted));
  };

  /** Switches signing in by finger or face, and tells whether it's on now. */
  const flip = async () => {
    const kept = await readCredentials();
    const { BIOMETRIC_AUTH, LOGIN_INFO, USER_INFO } = persisted();
    const isOwn = !!kept && isKeptFor(USER_INFO, kept);
    if (BIOMETRIC_AUTH && (isOwn || !kept)) {
      set(false);
      return false;
    }
    if (!isOwn) {
      // The name that was typed at the last sign-in, unless that was another user's: new accounts sign in
      // without typing.
      const isTyped = isKeptFor(USER_INFO, LOGIN_INFO);
      const emailaddress = isTyped ? LOGIN_INFO.emailaddress : (USER_INFO?.UserName ?? '');
      // The app doesn't hold the password any more. The phone keeps it at the next sign-in.
      if (!(await keepCredentials({ emailaddress, password: '' }))) return false;
      dispatch(setRememberMe(false));
    }
    set(true);
    dispatch(setBiometricCheck(true));
    return true;
  };

  return { isOn, flip };
}
