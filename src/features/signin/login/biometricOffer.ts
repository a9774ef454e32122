import type { BiometryType } from '@/platform/biometrics';
import type { PersistState } from '@/store/app/persistSlice';

export interface BiometricOffer {
  type: BiometryType | '';
  /** Biometrics were declined or taken from the phone, and the user asked for them. */
  reEnable: boolean;
}

interface SignIn {
  /** The finger that this phone takes belongs to another user. */
  isAnothersFinger: boolean;
  sensorType: BiometryType | undefined;
  byBiometricButton: boolean;
}

/** Whether to offer signing in by finger or face before a user is let in. */
export function biometricOffer(
  persisted: Pick<
    PersistState,
    'BIOMETRIC_AUTH' | 'BIOMETRIC_ENABLED_STATUS' | 'BIOMETRIC_TYPE' | 'SKIP_BIOMETRIC_AUTH'
  >,
  { isAnothersFinger, sensorType, byBiometricButton }: SignIn,
): BiometricOffer | undefined {
  const { BIOMETRIC_AUTH, BIOMETRIC_ENABLED_STATUS, BIOMETRIC_TYPE, SKIP_BIOMETRIC_AUTH } =
    persisted;
  if (isAnothersFinger) return sensorType && { type: sensorType, reEnable: false };
  if (byBiometricButton) {
    const isUsable = BIOMETRIC_AUTH && BIOMETRIC_ENABLED_STATUS;
    return isUsable ? undefined : { type: BIOMETRIC_TYPE, reEnable: true };
  }
  const isAnswered = BIOMETRIC_AUTH || SKIP_BIOMETRIC_AUTH;
  return isAnswered || !sensorType ? undefined : { type: sensorType, reEnable: false };
}
