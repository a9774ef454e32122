import type { AuthenticationType } from 'expo-local-authentication';

export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

/** Android does not tell which of its sensors the user prefers. */
export const toBiometryType: (types: AuthenticationType[]) => BiometryType = () => 'Biometrics';
