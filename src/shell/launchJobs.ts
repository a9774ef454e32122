/*
 * Does the one-time work of a launch in sequence. What needs no config starts at once; chat, the
 * hand-off and the takeover of old credentials wait for it. A config that can't be loaded becomes
 * null, and the steps that need a value from it then do nothing, so the sequence still reaches its
 * end.
 */
import { getConfig, type AppConfig } from '@/foundation/config';
import { prepareHandOff } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import { platformName } from '@/platform/build';
import { removePassedOn } from '@/platform/files';
import { startMarketingLog } from '@/platform/pushMarketing';
import { readRememberMeFile, removeRememberMeFile } from '@/platform/rememberMeFile';
import { followScriptUpdates } from '@/platform/scriptUpdates';
import { credentialsEntry } from '@/platform/secureStore';
import { installSupportChat } from '@/platform/supportChat';
import { store } from '@/store';
import { setRememberMe } from '@/store/app/persistSlice';

/** What each launch does once, behind the first screen. */
export async function runLaunchJobs() {
  startMarketingLog();
  followScriptUpdates();
  const config = await getConfig().catch(() => null);
  installChat(config);
  if (config?.api?.ENCRYPTION_KEY) prepareHandOff(config.api.ENCRYPTION_KEY);
  // Without a readable file there is nobody to remember.
  await migrateRememberMe(config).catch(() => undefined);
  // Reached after a failed takeover too, as its rejection is swallowed above.
  removePassedOn();
}

function installChat(config: AppConfig | null) {
  const domain = config?.helpshift?.baseUrl;
  const appId = config?.helpshift?.appId?.[platformName];
  if (!domain || !appId) return console.log('Failed to intialze helpshift');
  installSupportChat({ appId, domain, webChat: settings.customerWebChat });
}

/** Takes over the credentials that an earlier version of the app kept in a file. */
async function migrateRememberMe(config: AppConfig | null) {
  const { REMEMBER_ME_ENC_KEY, SALT_KEY } = config?.api ?? {};
  const cipher = await readRememberMeFile(settings.rememberMeFile);
  // Leaves the file where it is when a key is missing, so that a later launch with a complete
  // config can still take it over.
  if (!cipher || !REMEMBER_ME_ENC_KEY || !SALT_KEY) return;
  // Loaded only here, so launches without an old file don't pay for it.
  const { decryptUserRememberMe } = await import('@/foundation/device/rememberMe');
  const signIn = await decryptUserRememberMe(cipher, REMEMBER_ME_ENC_KEY, SALT_KEY);
  if (!signIn) return;
  // Has to be awaited before the file goes: if the write rejects, the lines below are skipped and
  // the file remains the one copy for the next launch.
  await credentialsEntry.write({ username: signIn.userName, password: signIn.password });
  store.dispatch(setRememberMe(true));
  removeRememberMeFile(settings.rememberMeFile);
}
