/*
 * Gives the app its configuration and the news of an upgrade, each under two names with the same
 * answer. The configuration is put together per request because its addresses start with the
 * origin of that request, while its version number is taken once, when functionsApi is called. The
 * upgrade answer follows a switch in the shared state and is read anew each time, so turning the
 * switch takes effect with the next request.
 */
import type { AppConfig } from '@/foundation/config';
import { type Endpoints, origin } from '../endpoint';
import type { State } from '../state';
import { SVX_KEY } from './checkIn';
import { VCARE_KEY } from './virtualCare';

/** The key, part of the configuration, with which the app enciphers a sign-in for the web site. */
export const HAND_OFF_KEY = 'local-handoff';

/** The remote functions: configuration, and newer versions of the app. */
export function functionsApi(state: State): Endpoints {
  // The app keeps a configuration until a higher number comes, and each start may have another address.
  const versionCode = Date.now();
  return {
    'POST appConfig': (c) => ({ result: configuration(origin(c), versionCode) }),
    'POST appConfigNonProd': (c) => ({ result: configuration(origin(c), versionCode) }),
    'POST appUpgrade': (c) => ({ result: upgrade(state, origin(c)) }),
    'POST appUpgradeNonProd': (c) => ({ result: upgrade(state, origin(c)) }),
  };
}

function configuration(webRoot: string, versionCode: number): AppConfig {
  // The keys for svx and vcare are imported, so the app receives the very values that checkIn and
  // virtualCare export. The maintenance environment has a main address of its own under /down, but
  // no entry for svx or vcare.
  return {
    versionCode,
    envMenu: [
      { title: 'Prod', link: 'prod' },
      { title: 'Maintenance', link: 'maintenance' },
    ],
    api: {
      API_BASE_URLS: { prod: `${webRoot}/api/`, maintenance: `${webRoot}/down/api/` },
      API_BASE_URLS_SVX: { prod: `${webRoot}/svx/` },
      API_BASE_URLS_VCARE: { prod: `${webRoot}/vcare/` },
      SVX_OCP_APIM_SUBCRIPTION_KEY: { prod: SVX_KEY },
      VCARE_OCP_APIM_SUBCRIPTION_KEY: { prod: VCARE_KEY },
      ENCRYPTION_KEY: HAND_OFF_KEY,
      REMEMBER_ME_ENC_KEY: 'local-remember',
      SALT_KEY: 'local-salt',
    },
    google: {
      GOOGLE_API_KEY: 'local-map',
      GOOGLE_PACES_API_BASE_URL: `${webRoot}/maps/place`,
      gcm_sender_id: '0',
    },
    helpshift: { baseUrl: 'chat.local', appId: { android: 'local', ios: 'local' } },
    microsoft: {
      url: `${webRoot}/identity/token`,
      grant_type: 'client_credentials',
      client_id: 'local',
      client_secret: 'local',
      resource: 'local',
    },
  };
}

/**
 * An unset switch gives just the answer that no update is available. The type 'optional' gives
 * three buttons, to update, be reminded or skip; another type leaves the update button alone, so
 * the answer offers no way to put it off.
 */
function upgrade({ switches }: State, webRoot: string) {
  const type = switches.upgrade;
  if (!type) return { isUpdateAvailable: false };
  const later = [
    { type: 'remind', title: 'Remind me later', url: '' },
    { type: 'skip', title: 'Skip this version', url: '' },
  ];
  return {
    isUpdateAvailable: true,
    info: {
      type,
      title: 'A fresh version is here',
      description: 'Update the app to keep everything running smoothly for you and your pets.',
      buttons: [
        { type: 'link', title: 'Update now', url: `${webRoot}/store` },
        ...(type === 'optional' ? later : []),
      ],
    },
  };
}
