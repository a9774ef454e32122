import { credentialsEntry } from '@/platform/secureStore';
import type { Credentials } from '@/store/signin/types';

/** What this phone signs in with, if its user wished it to keep that. */
export async function readCredentials(): Promise<Credentials | undefined> {
  const kept = await credentialsEntry.read().catch(() => null);
  if (!kept || kept.password.length <= 3) return undefined;
  return { emailaddress: kept.username, password: kept.password };
}

/** Answers whether it worked. */
export const keepCredentials = ({ emailaddress, password }: Credentials) =>
  credentialsEntry.write({ username: emailaddress, password }).then(
    () => true,
    () => false,
  );

export const forgetCredentials = () => credentialsEntry.remove().catch(() => undefined);
