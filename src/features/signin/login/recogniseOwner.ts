import { askForBiometrics } from '@/platform/biometrics';

/** Asks for finger or face. "refused" means that the user keeps the app from the sensor. */
export async function recogniseOwner(): Promise<'recognised' | 'cancelled' | 'refused' | 'failed'> {
  try {
    const { success, error } = await askForBiometrics(
      'Sign in with your biometric (Touch the biometric sensor)',
    );
    if (success) return 'recognised';
    return error === 'User cancellation' ? 'cancelled' : 'failed';
  } catch (error) {
    return String(error).includes('denied') ? 'refused' : 'failed';
  }
}
