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
  /** The name and password that the services have just accepted. */
  credentials: Credentials;
  isRemembered: boolean;
  /** The phone knows another user, whose settings stay when this one declines. */
  isGuestHere: boolean;
}

interface Options {
  /** The user wants this phone to fill in the form next time. */
  isRemembered: boolean;
  sensorType?: BiometryType;
  /** The kept password was refused, and is forgotten. */
  onOldPassword: () => void;
  onLocked: () => void;
  /** Offers biometrics to an accepted user, who gets into the app after that. */
  onOffer: (offer: Offer) => void;
}

/** Asks the services to sign a user in, and does what their answer means. */
export function useSignIn({ isRemembered, sensorType, onOldPassword, onLocked, onOffer }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const persisted = useAppSelector((state) => state.PERSIST_REDUCER);
  const [hasFailed, setHasFailed] = useState(false);
  /** What was sent last. The answer to it counts, however late, until something else is pressed. */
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
      // Closes the error sheet, which has called a late answer a failure.
      dispatch(setToast({ show: false, message: '' }));
      dispatch(initFetchProfile({ clientId, isQuiet: true }));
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

    const fail = (reply?: UserInfo) => {
      fireAnalyticEvent('Login_Failure');
      // Without a reply nobody knows whether the user's info is right: the error sheet has told of the failure.
      if (!reply?.IsUserLockedOut) return setHasFailed(!!reply);
      fireAnalyticEvent('Login_Locked');
      onLocked();
    };

    const decide = (reply?: UserInfo) => {
      const { ClientGuid, ValidUser, LoggedinFirstTime, IsUserLockedOut } = reply ?? {};
      end();
      // Whoever didn't wait for the answer isn't signed in, for a guest's booking may be under way.
      const isAwaited = navigation.isFocused() && asked.current === typed;
      if (isAwaited && ValidUser && !LoggedinFirstTime && !IsUserLockedOut) {
        return succeed(ClientGuid);
      }

      // The request has stored the reply, as it does with any that has a token. But this user isn't let in.
      dispatch(setLoggedInInfo({ USER_INFO: null }));
      // The kept password was changed on another phone. Sending it again and again would lock the account.
      // An account that is locked refuses the right password, too.
      if (isUnseen && kept && ValidUser === false && !IsUserLockedOut) {
        keepCredentials({ ...kept, password: '' });
        onOldPassword();
      }
      if (!isAwaited) return;
      if (!LoggedinFirstTime) return fail(reply);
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
