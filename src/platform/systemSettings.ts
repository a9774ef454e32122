import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

/** Opens this app's page, where permissions are changed. */
export const openAppSettings = () => Linking.openSettings();

/** Opens the phone's settings, where fingerprints and faces are added. */
export async function openSystemSettings(): Promise<void> {
  await startActivityAsync(ActivityAction.SETTINGS);
}
