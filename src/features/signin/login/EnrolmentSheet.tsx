import { LRVBasicDropsheet } from '@/components/overlays/LRVBasicDropsheet';
import { forgetCredentials, keepCredentials } from '@/foundation/device/keptCredentials';
import { queryBiometrics } from '@/platform/biometrics';
import { openSystemSettings } from '@/platform/systemSettings';
import { store, useAppDispatch } from '@/store';
import { endSession } from '@/store/app/endSession';
import {
  setBiometricAuth,
  setBiometricCheck,
  setBiometricEnabledStatus,
  setBiometricsConfirmed,
  setIsAuthorized,
  setRememberMe,
  setSkipBiometricAuth,
} from '@/store/app/persistSlice';
import { recogniseOwner } from './recogniseOwner';
import type { Offer } from './useSignIn';

interface EnrolmentSheetProps {
  /** The sheet is open while there is an offer. */
  offer?: Offer;
  onClose: () => void;
  /** Calls what comes next once the sheet is gone. */
  afterSheet: (next: () => void) => void;
}

/** Asks a user who has just signed in whether a finger or the face shall do next time. */
export function EnrolmentSheet({ offer, onClose, afterSheet }: EnrolmentSheetProps) {
  const dispatch = useAppDispatch();

  /** Lets the user into the app, unless the services have ended the sign-in, as the login page says. */
  const letIn = () => {
    if (store.getState().PERSIST_REDUCER.USER_INFO) dispatch(setIsAuthorized(true));
  };

  const accept = ({ isRemembered }: Offer) => {
    dispatch(setRememberMe(isRemembered));
    dispatch(setBiometricCheck(true));
    dispatch(setBiometricAuth(true));
    dispatch(setSkipBiometricAuth(false));
    dispatch(setBiometricEnabledStatus(true));
    dispatch(setBiometricsConfirmed(true));
    letIn();
  };

  /** Lets the user in without biometrics. If they are on, and only can't be used now, they stay on. */
  const decline = ({ isGuestHere }: Offer) => {
    if (!isGuestHere) {
      dispatch(setBiometricCheck(true));
      dispatch(setSkipBiometricAuth(true));
      dispatch(setBiometricEnabledStatus(false));
    }
    letIn();
  };

  const switchOff = (declined: Offer) => {
    if (!declined.isGuestHere) {
      dispatch(setBiometricAuth(false));
      if (!declined.isRemembered) forgetCredentials();
    }
    decline(declined);
  };

  const enrol = async (accepted: Offer) => {
    const answer = await recogniseOwner();
    // When the sensor fails, the sign-in ends: the user can try again with the form.
    if (answer === 'failed') return endSession();
    const isKept = answer === 'recognised' && (await keepCredentials(accepted.credentials));
    if (isKept) accept(accepted);
    else switchOff(accepted);
  };

  const answer = (next: (offer: Offer) => void) => () => {
    if (!offer) return;
    onClose();
    afterSheet(() => next(offer));
  };

  return (
    <LRVBasicDropsheet
      visible={!!offer}
      type={offer?.type}
      reEnable={offer?.reEnable}
      onClickEnable={answer(async (accepted) => {
        const { available } = await queryBiometrics();
        if (available) return enrol(accepted);
        endSession();
        openSystemSettings();
      })}
      onClickNoThanks={answer(decline)}
      onBackDrop={answer(decline)}
      noThanksLable="No thanks"
      noThanksHint="Tap to continue without biometrics"
    />
  );
}
