import type { ImageRequireSource } from 'react-native';
import { sharpest } from './sharpest';

/** A table that loads each picture when it is first drawn: hundreds at once would delay the start. */
export function pictures<Key extends string>(loaders: Record<Key, () => ImageRequireSource>) {
  const table = {} as Readonly<Record<Key, ImageRequireSource>>;
  for (const key in loaders) {
    Object.defineProperty(table, key, { get: () => sharpest(loaders[key]()), enumerable: true });
  }
  return table;
}
