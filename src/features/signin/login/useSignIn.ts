import { useState } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { goTo } from '@/navigation';
import type { BiometryType } from '@/platform/biometrics';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  setIsAuthorized,
  setLoggedInInfo,
  setLoginInfo,
  setRememberMe,
} from '@/store/app/persistSlice';
import { initFetchProfile } from '@/store/profile/requests';
import { initLoginUser } from '@/store/signin/requests';
import type { Credentials, UserInfo } from '@/store/signin/types';
import { biometricOffer, type BiometricOffer } from './biometricOffer';
import { forgetCredentials, keepCredentials } from './keptCredentials';
import { withDomain } from './loginSchema';

interface Options {
  /** The user wants this phone to fill in the form next time. */
  isRemembered: boolean;
  sensorType?: BiometryType;
  onLocked: () => void;
}

/** Asks the services to sign a user in, and does what their answer means. */
export function useSignIn({ isRemembered, sensorType, onLocked }: Options) {
  const dispatch = useAppDispatch();
  const persisted = useAppSelector((state) => state.PERSIST_REDUCER);
  const [attempt, setAttempt] = useState<'none' | 'running' | 'failed'>('none');
  /** Stands between an accepted user and the app. */
  const [offer, setOffer] = useState<BiometricOffer & { credentials: Credentials }>();

  const signIn = (credentials: Credentials, byBiometricButton = false) => {
    const mayKeep = isRemembered || persisted.BIOMETRIC_AUTH;

    const succeed = (clientId: string | undefined) => {
      fireAnalyticEvent('Login_Success');
      dispatch(initFetchProfile({ clientId }));
      if (mayKeep) keepCredentials(credentials);
      const offered = biometricOffer(persisted, sensorType, byBiometricButton);
      if (offered) setOffer({ ...offered, credentials });
      else dispatch(setIsAuthorized(true));
    };

    const fail = (isLocked = false) => {
      fireAnalyticEvent('Login_Failure');
      if (!isLocked) return setAttempt('failed');
      fireAnalyticEvent('Login_Locked');
      onLocked();
    };

    const decide = (reply: UserInfo = {}) => {
      const { ClientGuid, ValidUser, LoggedinFirstTime, IsUserLockedOut } = reply;
      setAttempt('none');
      if (ValidUser && !LoggedinFirstTime && !IsUserLockedOut) return succeed(ClientGuid);

      // The worker keeps every reply with a token, but this user stays a guest.
      dispatch(setLoggedInInfo({ USER_INFO: null }));
      if (!LoggedinFirstTime) return fail(IsUserLockedOut);
      fireAnalyticEvent('login_first_migrated');
      goTo('MigratedUser');
    };

    setAttempt('running');
    dispatch(setLoginInfo({ emailaddress: credentials.emailaddress.trim() }));
    dispatch(setRememberMe(isRemembered));
    if (!mayKeep) forgetCredentials();
    dispatch(
      initLoginUser({
        LOGIN_INFO: { ...credentials, emailaddress: withDomain(credentials.emailaddress) },
        onSuccess: decide,
        onFailure: decide,
      }),
    );
  };

  return {
    isSigningIn: attempt === 'running',
    hasFailed: attempt === 'failed',
    forgetFailure: () => setAttempt((current) => (current === 'failed' ? 'none' : current)),
    signIn,
    offer,
    closeOffer: () => setOffer(undefined),
  };
}
