import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useSend, type End } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import {
  forgetCredentials,
  isSameName,
  keepCredentials,
  readCredentials,
} from '@/foundation/device/keptCredentials';
import { goTo } from '@/navigation';
import type { BiometryType } from '@/platform/biometrics';
import { useAppDispatch, useAppSelector } from '@/store';
import { setToast } from '@/store/app/appSlice';
import {
  setBiometricAuth,
  setBiometricEnabledStatus,
  setIsAuthorized,
  setLoggedInInfo,
  setLoginInfo,
  setRememberMe,
} from '@/store/app/persistSlice';
import { initFetchProfile } from '@/store/profile/requests';
import { initLoginUser } from '@/store/signin/requests';
import type { Credentials, UserInfo } from '@/store/signin/types';
import { biometricOffer, type BiometricOffer } from './biometricOffer';
import { withDomain } from './loginSchema';
import { UNSEEN_PASSWORD } from './unseenPassword';

export interface Offer extends BiometricOffer {
  /** What the services just took. */
  credentials: Credentials;
  isRemembered: boolean;
  /** Whoever declines leaves the phone's settings to the user whom it knows. */
  isGuestHere: boolean;
}

interface Options {
  /** The user wants this phone to fill in the form next time. */
  isRemembered: boolean;
  sensorType?: BiometryType;
  /** The kept password was refused, and is forgotten. */
  onOldPassword: () => void;
  onLocked: () => void;
  /** Stands between an accepted user and the app. */
  onOffer: (offer: Offer) => void;
}

/** Asks the services to sign a user in, and does what their answer means. */
export function useSignIn({ isRemembered, sensorType, onOldPassword, onLocked, onOffer }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const persisted = useAppSelector((state) => state.PERSIST_REDUCER);
  const [hasFailed, setHasFailed] = useState(false);
  /** What an answer counts for, however late: until something else is pressed. */
  const asked = useRef<Credentials>(undefined);
  const forgetFailure = () => {
    asked.current = undefined;
    setHasFailed(false);
  };

  const askServices = async (end: End, typed: Credentials, byBiometricButton = false) => {
    forgetFailure();
    asked.current = typed;
    const { BIOMETRIC_AUTH, REMEMBER_ME } = persisted;
    const kept = await readCredentials();
    const isUnseen = typed.password === UNSEEN_PASSWORD;
    const credentials = isUnseen ? { ...typed, password: kept?.password ?? '' } : typed;

    // The kept password and the finger that opens it belong to one user. Another one's sign-in leaves
    // them alone, until he asks to be remembered himself.
    const isKnown = !!kept && isSameName(kept.emailaddress, typed.emailaddress);
    const isAnothersFinger = BIOMETRIC_AUTH && !isKnown;
    const isAnothersPhone = isAnothersFinger || (REMEMBER_ME && !!kept && !isKnown);

    const succeed = (clientId: string | undefined) => {
      fireAnalyticEvent('Login_Success');
      // A late answer had been told as a failure.
      dispatch(setToast({ show: false, message: '' }));
      dispatch(initFetchProfile({ clientId }));
      if (isRemembered || (BIOMETRIC_AUTH && isKnown)) keepCredentials(credentials);
      else if (!isAnothersPhone) forgetCredentials();
      if (isRemembered || !isAnothersPhone) dispatch(setRememberMe(isRemembered));
      if (isRemembered && isAnothersFinger) {
        dispatch(setBiometricAuth(false));
        dispatch(setBiometricEnabledStatus(false));
      }
      const how = { isAnothersFinger, sensorType, byBiometricButton };
      const offer = biometricOffer(persisted, how);
      if (!offer) return dispatch(setIsAuthorized(true));
      onOffer({
        ...offer,
        credentials,
        isRemembered,
        isGuestHere: isAnothersPhone && !isRemembered,
      });
    };

    const fail = (isLocked = false) => {
      fireAnalyticEvent('Login_Failure');
      if (!isLocked) return setHasFailed(true);
      fireAnalyticEvent('Login_Locked');
      onLocked();
    };

    const decide = (reply: UserInfo = {}) => {
      const { ClientGuid, ValidUser, LoggedinFirstTime, IsUserLockedOut } = reply;
      end();
      // Who didn't wait for a late answer may be in the middle of a guest's booking.
      const isAwaited = navigation.isFocused() && asked.current === typed;
      if (isAwaited && ValidUser && !LoggedinFirstTime && !IsUserLockedOut) {
        return succeed(ClientGuid);
      }

      // The worker keeps every reply with a token, but this user stays a guest.
      dispatch(setLoggedInInfo({ USER_INFO: null }));
      // Changed on another phone: each time that the old one is sent counts towards the lock.
      if (isUnseen && kept && ValidUser === false) {
        keepCredentials({ ...kept, password: '' });
        onOldPassword();
      }
      if (!isAwaited) return;
      if (!LoggedinFirstTime) return fail(IsUserLockedOut);
      fireAnalyticEvent('login_first_migrated');
      goTo('MigratedUser');
    };

    dispatch(setLoginInfo({ emailaddress: typed.emailaddress.trim() }));
    dispatch(
      initLoginUser({
        LOGIN_INFO: { ...credentials, emailaddress: withDomain(credentials.emailaddress) },
        onSuccess: decide,
        onFailure: decide,
      }),
    );
  };
  const [isSigningIn, signIn] = useSend(askServices);

  return { isSigningIn, hasFailed, forgetFailure, signIn };
}
