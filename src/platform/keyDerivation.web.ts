import type { Bytes } from './crypto';

export const derivesSlowly = () => false;

export async function deriveBytes(
  password: string,
  salt: Bytes,
  rounds: number,
  length: number,
): Promise<Bytes> {
  const secret = new TextEncoder().encode(password);
  const key = await crypto.subtle.importKey('raw', secret, 'PBKDF2', false, ['deriveBits']);
  const way = { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: rounds };
  return new Uint8Array(await crypto.subtle.deriveBits(way, key, length * 8));
}
