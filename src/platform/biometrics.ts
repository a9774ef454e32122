import {
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { toBiometryType, type BiometryType } from './biometryType';

export type { BiometryType };

export interface Biometrics {
  available: boolean;
  biometryType?: BiometryType;
  /** "BIOMETRIC_ERROR_NONE_ENROLLED", or a text with "denied" when the app may not use the sensor. */
  error?: string;
}

export interface BiometricAnswer {
  success: boolean;
  error?: string;
}

const DENIED = 'Biometrics denied';

/** Errors that mean: the user has refused the sensor, or this build has no text that asks for Face ID. */
const KEPT_FROM_SENSOR = new Set<string>(['not_available', 'missing_usage_description']);

/** Can the user be recognised by finger or face? */
export async function queryBiometrics(): Promise<Biometrics> {
  const [hasSensor, isEnrolled, types] = await Promise.all([
    hasHardwareAsync(),
    isEnrolledAsync(),
    supportedAuthenticationTypesAsync(),
  ]);
  // iOS hides a sensor that this app may not use, but still names its kind.
  if (!hasSensor) return types.length ? { available: false, error: DENIED } : { available: false };
  if (!isEnrolled) return { available: false, error: 'BIOMETRIC_ERROR_NONE_ENROLLED' };
  return { available: true, biometryType: toBiometryType(types) };
}

/** Asks for finger or face. Fails with a text that holds "denied" when the app may not use the sensor. */
export async function askForBiometrics(promptMessage: string): Promise<BiometricAnswer> {
  const answer = await authenticateAsync({
    promptMessage,
    cancelLabel: 'Cancel',
    disableDeviceFallback: true,
  });
  if (answer.success) return { success: true };
  if (KEPT_FROM_SENSOR.has(answer.error)) throw new Error(DENIED);
  const cancelled = answer.error === 'user_cancel';
  return { success: false, error: cancelled ? 'User cancellation' : answer.error };
}
