import { LRVBasicDropsheet } from '@/components/overlays/LRVBasicDropsheet';
import { queryBiometrics } from '@/platform/biometrics';
import { openSystemSettings } from '@/platform/systemSettings';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  setBiometricAuth,
  setBiometricCheck,
  setBiometricEnabledStatus,
  setBiometricsConfirmed,
  setIsAuthorized,
  setSensorAvailable,
  setSkipBiometricAuth,
} from '@/store/app/persistSlice';
import type { Credentials } from '@/store/signin/types';
import type { BiometricOffer } from './biometricOffer';
import { forgetCredentials, keepCredentials } from './keptCredentials';
import { recogniseOwner } from './recogniseOwner';

const SHEET_IS_GONE = 400;

interface EnrolmentSheetProps {
  /** Open while there is one. The credentials are those that the services just took. */
  offer?: BiometricOffer & { credentials: Credentials };
  onClose: () => void;
}

/** Asks a user who has just signed in whether a finger or the face shall do next time. */
export function EnrolmentSheet({ offer, onClose }: EnrolmentSheetProps) {
  const dispatch = useAppDispatch();
  const isRemembered = useAppSelector((state) => state.PERSIST_REDUCER.REMEMBER_ME);

  const letIn = (isOn: boolean) => {
    dispatch(setBiometricCheck(true));
    dispatch(setBiometricAuth(isOn));
    dispatch(setSkipBiometricAuth(!isOn));
    dispatch(setBiometricEnabledStatus(isOn));
    if (isOn) {
      dispatch(setSensorAvailable(true));
      dispatch(setBiometricsConfirmed(true));
    }
    dispatch(setIsAuthorized(true));
  };

  const decline = () => {
    onClose();
    if (!isRemembered) forgetCredentials();
    letIn(false);
  };

  const enrol = async (credentials: Credentials) => {
    const answer = await recogniseOwner();
    if (answer === 'failed') return;
    if (answer === 'recognised' && (await keepCredentials(credentials))) letIn(true);
    else decline();
  };

  const enable = async () => {
    if (!offer) return;
    onClose();
    const { available } = await queryBiometrics();
    if (!available) return openSystemSettings();
    setTimeout(() => enrol(offer.credentials), SHEET_IS_GONE);
  };

  return (
    <LRVBasicDropsheet
      visible={!!offer}
      type={offer?.type}
      reEnable={offer?.reEnable}
      onClickEnable={enable}
      onClickNoThanks={decline}
      onBackDrop={decline}
      noThanksLable="No thanks"
      noThanksHint="Tap to continue without biometrics"
    />
  );
}
