import { credentialsEntry } from '@/platform/secureStore';
import type { Credentials, UserInfo } from '@/store/signin/types';

/** The name that this phone keeps for signing in, and its password; that is empty once it is out of date. */
export async function readCredentials(): Promise<Credentials | undefined> {
  const kept = await credentialsEntry.read().catch(() => null);
  return kept ? { emailaddress: kept.username, password: kept.password } : undefined;
}

export const hasPassword = ({ password }: Credentials) => password.length > 3;

/** Keeps a name and its password for signing in; answers whether that worked. */
export const keepCredentials = ({ emailaddress, password }: Credentials) =>
  credentialsEntry.write({ username: emailaddress, password }).then(
    () => true,
    () => false,
  );

export const forgetCredentials = () => credentialsEntry.remove().catch(() => undefined);

/**
 * Keeps a password that was set by a mailed link, if the address that has asked for the link is the kept name.
 * Where that can't be told, because the address is forgotten or the phone keeps a user name, the old password
 * may be out of date, and goes.
 */
export async function renewPassword({ emailaddress, password }: Credentials) {
  const kept = await readCredentials();
  if (!kept) return;
  const isTheirs = isSameName(kept.emailaddress, emailaddress);
  const isAnothers = !isTheirs && emailaddress && kept.emailaddress.includes('@');
  if (!isAnothers) await keepCredentials({ ...kept, password: isTheirs ? password : '' });
}

const plain = (name: string) => name.trim().toLowerCase();

export const isSameName = (name: string, other: string) => plain(name) === plain(other);

/** Are these credentials this client's? Clients sign in with their user name or their email address. */
export const isKeptFor = (
  user: UserInfo | null,
  { emailaddress }: Pick<Credentials, 'emailaddress'>,
) => [user?.UserName, user?.UserEmail].some((name) => name && isSameName(name, emailaddress));

/** Keeps the new password of a client who has changed it while signed in. */
export async function renewOwnPassword(user: UserInfo | null, password: string) {
  const kept = await readCredentials();
  if (kept && hasPassword(kept) && isKeptFor(user, kept)) {
    await keepCredentials({ ...kept, password });
  }
}
