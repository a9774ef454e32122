import { remoteConfigEntry } from '@/platform/secureStore';

/** An environment's name, such as "prod". */
type ByEnvironment = Record<string, string | undefined>;

/** The remote configuration: every address, key and menu that the deployment decides. */
export interface AppConfig {
  versionCode?: number;
  envMenu?: { title: string; link: string }[];
  api?: {
    /** Ends in "api/"; without it, the root of the chain's web site. */
    API_BASE_URLS?: ByEnvironment;
    API_BASE_URLS_SVX?: ByEnvironment;
    API_BASE_URLS_VCARE?: ByEnvironment;
    SVX_OCP_APIM_SUBCRIPTION_KEY?: ByEnvironment;
    VCARE_OCP_APIM_SUBCRIPTION_KEY?: ByEnvironment;
    ENCRYPTION_KEY?: string;
    REMEMBER_ME_ENC_KEY?: string;
    SALT_KEY?: string;
  };
  google?: {
    GOOGLE_API_KEY?: string;
    GOOGLE_PACES_API_BASE_URL?: string;
    gcm_sender_id?: string;
  };
  helpshift?: { baseUrl?: string; appId?: { android?: string; ios?: string } };
  microsoft?: {
    url?: string;
    grant_type?: string;
    client_id?: string;
    client_secret?: string;
    resource?: string;
  };
}

/** Stores a fetched configuration when it is newer than the stored one, then goes on with `done`. */
export async function setAppConfig(fetched: AppConfig | null | undefined, done: () => void) {
  try {
    const stored = await remoteConfigEntry.read().catch(() => null);
    if (fetched && isNewer(fetched, stored)) {
      await remoteConfigEntry.write(JSON.stringify(fetched));
    }
  } catch {
    // The caller looks at what is stored, and goes on with that.
  }
  done();
}

function isNewer(fetched: AppConfig, storedText: string | null) {
  if (storedText === null) return true;
  const stored = parse(storedText);
  // An unreadable entry would keep the app from ever starting again.
  return stored === null || Number(fetched.versionCode) > Number(stored.versionCode);
}

/** The stored configuration, or null. Never cached: a stored change counts from the next read. */
export async function getConfig(): Promise<AppConfig | null> {
  const text = await remoteConfigEntry.read();
  return text === null ? null : parse(text);
}

function parse(text: string): AppConfig | null {
  const [record] = text.match(/\{.*\}/) ?? [];
  if (!record) return null;
  try {
    return JSON.parse(record) as AppConfig;
  } catch {
    return null;
  }
}

/** The address of the main service, with which those of documents begin; none while it is unknown. */
export async function getMainAddress(environment: string | null | undefined) {
  return (await getConfig())?.api?.API_BASE_URLS?.[environment ?? ''];
}

/** The root of the chain's web site, where pictures and terms lie. */
export async function getWebRoot(environment = 'prod') {
  return (await getMainAddress(environment))?.replace('api/', '') ?? '';
}
