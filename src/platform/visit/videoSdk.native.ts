import type { VideoSdk } from './videoSdk';

export const videoSdk = load();

/** Only builds of our own carry the vendor's components; Expo Go does not. */
function load(): VideoSdk | null {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import needs the module
    return require('react-native-twilio-video-webrtc');
  } catch {
    return null;
  }
}
