import { Platform } from 'react-native';

/** True in builds for testers: they log, and offer the developer menu. */
export const IS_NON_PROD_RELEASE = process.env.EXPO_PUBLIC_IS_NON_PROD_RELEASE === 'true';

/** The platform, as the services call it; a browser counts as Android. */
export const platformName = Platform.OS === 'ios' ? 'ios' : 'android';
