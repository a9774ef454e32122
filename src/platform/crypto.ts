import { cbc } from '@noble/ciphers/aes.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { getRandomValues } from 'expo-crypto';

export type Bytes = Uint8Array<ArrayBuffer>;

/** Bytes that nobody can guess. */
export const randomBytes = (length: number): Bytes => getRandomValues(new Uint8Array(length));

/** Derives key bytes from a password, quickly enough for a few thousand rounds only. */
export const deriveBytesWithSha1 = (
  password: string,
  salt: string,
  rounds: number,
  length: number,
): Bytes => new Uint8Array(pbkdf2(sha1, password, salt, { c: rounds, dkLen: length }));

/** AES in CBC mode with PKCS#7 padding; a key of 32 bytes makes it AES-256. */
export const encryptAes = (text: Bytes, key: Bytes, iv: Bytes): Bytes =>
  new Uint8Array(cbc(key, iv).encrypt(text));

export const decryptAes = (cipher: Bytes, key: Bytes, iv: Bytes): Bytes =>
  new Uint8Array(cbc(key, iv).decrypt(cipher));

export function toBase64(bytes: Bytes): string {
  let characters = '';
  for (const byte of bytes) characters += String.fromCharCode(byte);
  return btoa(characters);
}

export const fromBase64 = (text: string): Bytes =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

/** Two bytes for each UTF-16 unit, the low one first, as all phones and browsers keep them. */
export const toUtf16 = (text: string): Bytes =>
  new Uint8Array(
    Uint16Array.from({ length: text.length }, (_, index) => text.charCodeAt(index)).buffer,
  );
