import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import type { Bytes } from './crypto';

type NativePbkdf2 = (
  password: string,
  salt: Bytes,
  rounds: number,
  length: number,
  digest: 'SHA-256',
  done: (error: Error | null, bytes?: Bytes) => void,
) => void;

/** Derives key bytes from a password in a great many rounds, without freezing the screen. */
export async function deriveBytes(
  password: string,
  salt: Bytes,
  rounds: number,
  length: number,
): Promise<Bytes> {
  const native = loadNative();
  if (!native) {
    return new Uint8Array(await pbkdf2Async(sha256, password, salt, { c: rounds, dkLen: length }));
  }
  return new Promise((resolve, reject) =>
    native(password, salt, rounds, length, 'SHA-256', (error, bytes) =>
      bytes ? resolve(new Uint8Array(bytes)) : reject(error),
    ),
  );
}

/** Seconds faster, but only in builds that carry it; Expo Go does not. */
function loadNative(): NativePbkdf2 | null {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import needs the module
    return require('react-native-quick-crypto').pbkdf2;
  } catch {
    return null;
  }
}
