import { getConfig } from '@/foundation/config';
import { encryptAes, randomBytes, toBase64, toUtf16, type Bytes } from '@/platform/crypto';
import { deriveBytes, derivesSlowly } from '@/platform/keyDerivation';
import { openLink } from '@/platform/links';
import type { RootState } from '@/store/slices';

type SignInState = Partial<Pick<RootState['PERSIST_REDUCER'], 'USER_INFO'>> | null | undefined;

const handedOver = [
  'Token',
  'Key',
  'UserName',
  'access_token',
  'id_token',
  'expires_in',
  'scope',
  'token_type',
  'accountId',
] as const;

interface SaltedKey {
  salt: Bytes;
  derived: Bytes;
}

const kept = new Map<string, Promise<SaltedKey>>();

/** A key is made anew for each page; where that takes long, one key serves until the app ends. */
function keyOf(password: string): Promise<SaltedKey> {
  if (!derivesSlowly()) return makeKey(password);
  const key = kept.get(password) ?? makeKey(password);
  kept.set(password, key);
  return key;
}

async function makeKey(password: string): Promise<SaltedKey> {
  const salt = randomBytes(32);
  return { salt, derived: await deriveBytes(password, salt, 150_000, 48) };
}

/** Has the key ready before the first page is asked for. */
export function prepareHandOff(password: string) {
  if (derivesSlowly()) keyOf(password);
}

/** Enciphers a text as the chain's web site expects it: the salt, then the cipher, in base64. */
export async function encryptUserDataToRedirectNew(text: string, password: string) {
  try {
    const { salt, derived } = await keyOf(password);
    const cipher = encryptAes(toUtf16(text), derived.slice(0, 32), derived.slice(32));
    return toBase64(new Uint8Array([...salt, ...cipher]));
  } catch (error) {
    console.log('Encryption error:', error);
    throw error;
  }
}

/**
 * The address that opens a page of the chain's web site with the user signed in. The target is a path
 * such as "/my-lorvane/my-account" or the address of a sister site. Empty for a guest.
 */
export async function getEncryptedAuthorisedUrl(
  persist: SignInState,
  environment: string | undefined,
  target: string,
) {
  const user = persist?.USER_INFO;
  if (!user?.Token) return '';
  const api = (await getConfig())?.api;
  const base = api?.API_BASE_URLS?.[environment ?? ''];
  if (!base || !api?.ENCRYPTION_KEY) return '';
  const text = handedOver.map((field) => user[field] ?? '').join(':');
  const cipher = await encryptUserDataToRedirectNew(text, api.ENCRYPTION_KEY);
  const page = `${base.replace('api/', '')}Security/LorvaneMobileAuthentication/`;
  return `${page}?encryptedString=${cipher}&url=${target}`;
}

/** Opens a page of the chain's web site with the user signed in; false when it can't be opened. */
export async function openSignedIn(
  persist: SignInState & { ENV?: string },
  target: string,
): Promise<boolean> {
  const address = await getEncryptedAuthorisedUrl(persist, persist.ENV, target).catch(() => '');
  return address !== '' && openLink(address);
}
