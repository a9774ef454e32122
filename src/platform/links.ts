import { Linking } from 'react-native';

let launchLinkTaken = false;

/** The link that opened the app. Handed out once: later the user has moved on from it. */
export async function takeLaunchLink(): Promise<string | null> {
  if (launchLinkTaken) return null;
  launchLinkTaken = true;
  return Linking.getInitialURL();
}

/** Calls back with each link that reaches the running app; returns the way to stop. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Is there an app on the phone that takes this address? */
export async function canOpenLink(address: string): Promise<boolean> {
  return Linking.canOpenURL(address).catch(() => false);
}

/** Opens a web page, "tel:", "sms:", "mailto:" or another app; false when nothing on the phone takes it. */
export async function openLink(address: string): Promise<boolean> {
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
