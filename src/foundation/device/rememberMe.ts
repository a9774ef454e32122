import {
  decryptAes,
  deriveBytesWithSha1,
  encryptAes,
  fromBase64,
  toBase64,
  toUtf16,
  type Bytes,
} from '@/platform/crypto';
import { deriveBytes } from '@/platform/keyDerivation';

const rounds = 1000;
const derivedLength = 48;

const keyOf = (derived: Bytes) => [derived.slice(0, 32), derived.slice(32)] as const;

/** The cipher of earlier versions of the app. */
export function encryptUserDataToRedirect(text: string, password: string, salt: string) {
  const derived = deriveBytesWithSha1(password, salt, rounds, derivedLength);
  return toBase64(encryptAes(toUtf16(text), ...keyOf(derived)));
}

/**
 * Reads what an earlier version of the app stored for a user who wished to be remembered; null for a
 * damaged file or a wrong password. Which digest wrote the file depends on that version.
 */
export async function decryptUserRememberMe(cipher: string, password: string, salt: string) {
  return (
    readSignIn(cipher, deriveBytesWithSha1(password, salt, rounds, derivedLength)) ??
    readSignIn(
      cipher,
      await deriveBytes(password, new TextEncoder().encode(salt), rounds, derivedLength),
    )
  );
}

function readSignIn(cipher: string, derived: Bytes) {
  try {
    const bytes = decryptAes(fromBase64(cipher.trim()), ...keyOf(derived));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(bytes);
    // Written with two bytes for each character, of which the second is empty.
    const [userName, secret, ...others] = text.replaceAll('\0', '').split(' : ');
    return secret === undefined || others.length > 0 ? null : { userName, password: secret };
  } catch {
    return null;
  }
}
