import type { ImageRequireSource } from 'react-native';
import { sharpest } from './sharpest';

/**
 * A table that loads each picture when it is first drawn: hundreds at once would delay the start. It
 * then stays the same object, which nobody may write into: the store freezes what it is given.
 */
export function pictures<Key extends string>(loaders: Record<Key, () => ImageRequireSource>) {
  const table = {} as Readonly<Record<Key, ImageRequireSource>>;
  for (const key in loaders) {
    let picture: ImageRequireSource | undefined;
    const get = () => (picture ??= sharpest(loaders[key]()));
    Object.defineProperty(table, key, { get, enumerable: true });
  }
  return table;
}
