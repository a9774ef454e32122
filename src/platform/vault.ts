import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/**
 * The phone's store takes 2,048 bytes a value, so a text lies there in parts. `name` holds which
 * parts count; it is written last, so that an interrupted write leaves the old text whole.
 */
interface Contents {
  batch: number;
  parts: number;
}

const partName = (name: string, batch: number, part: number) => `${name}.${batch}.${part}`;

/** Plain characters take one byte, any other at most four. */
const toParts = (text: string) => text.match(/[\x00-\x7f]{1,2048}|[^]{1,512}/gu) ?? [];

export async function readText(name: string): Promise<string | null> {
  const contents = await readContents(name);
  if (!contents) return null;
  const names = Array.from({ length: contents.parts }, (_, part) =>
    partName(name, contents.batch, part),
  );
  const parts = await Promise.all(names.map((each) => getItemAsync(each)));
  return parts.includes(null) ? null : parts.join('');
}

export async function writeText(name: string, text: string): Promise<void> {
  // An old text that can't be read any more, since the phone's keys were renewed, is written over.
  const old = await readContents(name).catch(() => null);
  const batch = old?.batch === 0 ? 1 : 0;
  const parts = toParts(text);
  await Promise.all(parts.map((part, index) => setItemAsync(partName(name, batch, index), part)));
  await setItemAsync(name, JSON.stringify({ batch, parts: parts.length } satisfies Contents));
  if (old) await removeParts(name, old);
}

export async function removeText(name: string): Promise<void> {
  // A text that can't be read can still be removed.
  const old = await readContents(name).catch(() => null);
  await deleteItemAsync(name);
  if (old) await removeParts(name, old);
}

async function readContents(name: string): Promise<Contents | null> {
  const text = await getItemAsync(name);
  return text === null ? null : (JSON.parse(text) as Contents);
}

async function removeParts(name: string, { batch, parts }: Contents) {
  for (let part = 0; part < parts; part++) await deleteItemAsync(partName(name, batch, part));
}
