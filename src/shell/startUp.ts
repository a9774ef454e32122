import { getConfig, setAppConfig, type AppConfig } from '@/foundation/config';
import { version } from '@/foundation/identity';
import { loadFonts } from '@/foundation/theme/fonts';
import { IS_NON_PROD_RELEASE, platformName } from '@/platform/build';
import { callFunction } from '@/platform/remoteFunctions';
import { startRequestLog } from '@/platform/requestLog';
import { remoteConfigEntry } from '@/platform/secureStore';
import { withTimeLimit } from '@/platform/timeLimit';
import { persistor, store } from '@/store';
import { setEnv } from '@/store/app/persistSlice';
import { screenNamed } from './screenRegistry';

/** The development machine, as phones and emulators see it. */
const UNLOGGED_HOSTS = ['10.0.2.2', '127.0.0.1', 'localhost'];
const PATIENCE = 3000;

/** Restores the device's state and fetches the configuration. Tells whether the app can go on. */
export async function startUp(): Promise<boolean> {
  startRequestLog(UNLOGGED_HOSTS);
  // The configuration takes longest: it is asked for before the store is even made.
  await Promise.all([configure(), restoreState(), loadFonts()]);
  return remoteConfigEntry.exists();
}

async function restoreState() {
  await persistor.restored;
  const { ENV, IS_AUTHORIZED } = store.getState().PERSIST_REDUCER;
  if (!ENV) store.dispatch(setEnv('prod'));
  // The configuration is still on its way: time to load what a guest sees first.
  if (!IS_AUTHORIZED) ['Splashscreen', 'Login'].forEach(loadAhead);
}

/** What can't be loaded now is asked for again when it opens. */
const loadAhead = (name: string) =>
  screenNamed(name)
    .load()
    .catch(() => undefined);

/** With a configuration of an earlier launch, a slow answer is stored behind the first screen. */
async function configure() {
  const configured = fetchConfiguration().then(
    (configuration) => new Promise<void>((done) => setAppConfig(configuration, done)),
  );
  await withTimeLimit(configured, PATIENCE, 'Still no configuration').catch(
    async () => (await getConfig().catch(() => null)) || configured,
  );
}

/**
 * Without an answer the configuration of an earlier launch serves. One without addresses is no answer: it would
 * be kept for good.
 */
async function fetchConfiguration() {
  const name = IS_NON_PROD_RELEASE ? 'appConfigNonProd' : 'appConfig';
  const request = callFunction<AppConfig>(name, { platform: platformName, appVersion: version });
  return request.then(
    ({ data }) => (data?.api ? data : null),
    () => null,
  );
}
