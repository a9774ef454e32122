import { credentialsEntry } from '@/platform/secureStore';
import type { Credentials, UserInfo } from '@/store/signin/types';

/** Who this phone knows, and the password if that still counts. */
export async function readCredentials(): Promise<Credentials | undefined> {
  const kept = await credentialsEntry.read().catch(() => null);
  return kept ? { emailaddress: kept.username, password: kept.password } : undefined;
}

export const hasPassword = ({ password }: Credentials) => password.length > 3;

/** Answers whether it worked. */
export const keepCredentials = ({ emailaddress, password }: Credentials) =>
  credentialsEntry.write({ username: emailaddress, password }).then(
    () => true,
    () => false,
  );

export const forgetCredentials = () => credentialsEntry.remove().catch(() => undefined);

/**
 * A new password was set by a mailed link; only the address that asked for it tells whose it is. Where
 * that says nothing, because it is forgotten or the phone knows a user name, the old one may be out of date.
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

/** Is it this client whom the phone knows? They sign in with either name. */
export const isKeptFor = (
  user: UserInfo | null,
  { emailaddress }: Pick<Credentials, 'emailaddress'>,
) => [user?.UserName, user?.UserEmail].some((name) => name && isSameName(name, emailaddress));

/** A client who is signed in has changed the password. */
export async function renewOwnPassword(user: UserInfo | null, password: string) {
  const kept = await readCredentials();
  if (kept && hasPassword(kept) && isKeptFor(user, kept)) {
    await keepCredentials({ ...kept, password });
  }
}
