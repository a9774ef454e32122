import { AuthenticationType } from 'expo-local-authentication';
import type { BiometryType } from './biometryType';

export const toBiometryType = (types: AuthenticationType[]): BiometryType =>
  types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
