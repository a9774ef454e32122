import type { BiometricAnswer, Biometrics } from './biometrics';

/** A page has no use of the sensor. */
export const queryBiometrics = async (): Promise<Biometrics> => ({ available: false });

export const askForBiometrics = async (): Promise<BiometricAnswer> => ({
  success: false,
  error: 'not_available',
});
