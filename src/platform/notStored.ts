/** Headers that keep a reply out of the phone's cache, which is a plain file. */
export const notStored = { 'Cache-Control': 'no-store' };
