import type { TellApp } from './line';
import { granted } from './permissions';

const NEW_TASK = 0x10000000;

/** What the system shows above the app, until somebody answers it. */
export interface SystemSheet {
  kind: 'photos' | 'camera' | 'share' | 'activity';
  request: unknown[];
  answer: (value: unknown) => void;
}

/**
 * The phone's photos, camera, share sheet and Android's other apps. On an iPhone such a sheet answers first
 * and closes afterwards; on Android it takes the app's place.
 */
export function makeSystemSheets(isIphone: boolean, show: () => () => void, tellApp: TellApp) {
  let shown: SystemSheet | undefined;
  let isDropped = false;

  const open =
    (kind: SystemSheet['kind']) =>
    (...request: unknown[]) =>
      new Promise((resolve) => {
        if (isDropped) return void (isDropped = false);
        const close = show();
        const tellState = (state: string) =>
          isIphone || tellApp('appStateDidChange', { app_state: state });
        tellState('background');
        const answer = (value: unknown) => {
          shown = undefined;
          resolve(value);
          close();
          tellState('active');
        };
        shown = { kind, request, answer };
      });

  /**
   * Android answers at once for an app that opens as a new task, before expo-intent-launcher listens. That
   * package then waits for ever, and refuses to open another app.
   */
  let isWaiting = false;
  async function startActivity(action: string, request: { flags?: number }) {
    if (isWaiting) throw new Error('Another activity was started');
    isWaiting = !!((request.flags ?? 0) & NEW_TASK);
    return open('activity')(action, request);
  }

  return {
    shown: () => shown,
    /** An iPhone that is still moving something shows nothing, and never answers. */
    dropNext: () => void (isDropped = isIphone),
    modules: {
      ExponentImagePicker: {
        launchImageLibraryAsync: open('photos'),
        launchCameraAsync: open('camera'),
        requestCameraPermissionsAsync: granted,
        requestMediaLibraryPermissionsAsync: granted,
      },
      ExpoSharing: { shareAsync: open('share') },
      ExpoIntentLauncher: { startActivity },
    },
  };
}
