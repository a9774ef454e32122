import { pbkdf2Sync } from 'node:crypto';

/** Plain bytes: the bundle doesn't know Node's `Buffer`. */
const toBuffer = (bytes: Buffer) =>
  bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length);

const hybrids: Record<string, object> = {
  Utils: {
    stringToBuffer: (text: string, encoding: BufferEncoding) =>
      toBuffer(Buffer.from(text, encoding)),
  },
  Pbkdf2: {
    pbkdf2: async (
      password: ArrayBuffer,
      salt: ArrayBuffer,
      rounds: number,
      length: number,
      digest: string,
    ) => toBuffer(pbkdf2Sync(Buffer.from(password), Buffer.from(salt), rounds, length, digest)),
  },
};

/** Stands in for the cryptography of react-native-quick-crypto. */
export const nitro = { createHybridObject: (name: string) => hybrids[name] };
