import { Linking } from 'react-native';

export const openAppSettings = () => Linking.openSettings();

/** iOS may refuse its settings' first page; the app's own is one step away from it. */
export const openSystemSettings = () => Linking.openURL('App-Prefs:').catch(openAppSettings);
