import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { TurboModuleRegistry } from 'react-native';
import type { Bytes } from './crypto';

/**
 * Expo Go carries no native cryptography: there many rounds take half a minute. The package for it must
 * not even load there: that would end the app.
 */
export const derivesSlowly = () => TurboModuleRegistry.get('NitroModules') === null;

/** Derives key bytes from a password in a great many rounds, without freezing the screen. */
export async function deriveBytes(
  password: string,
  salt: Bytes,
  rounds: number,
  length: number,
): Promise<Bytes> {
  if (derivesSlowly()) {
    return new Uint8Array(await pbkdf2Async(sha256, password, salt, { c: rounds, dkLen: length }));
  }
  const { pbkdf2 } = await import('react-native-quick-crypto');
  return new Promise((resolve, reject) =>
    pbkdf2(password, salt, rounds, length, 'SHA-256', (error, bytes) =>
      bytes ? resolve(new Uint8Array(bytes)) : reject(error),
    ),
  );
}
