import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** What tells one picture from another: callers make a new record each time they draw. */
const keyOf = (source: ImageSourcePropType | undefined) =>
  typeof source === 'object' && 'uri' in source ? source.uri : source;

/** Shows the substitute when there is no picture, or when it cannot be loaded. */
export function usePicture(
  picture: ImageSourcePropType | undefined,
  substitute: ImageSourcePropType,
) {
  const [missing, setMissing] = useState<ReturnType<typeof keyOf>>();
  const key = keyOf(picture);
  const isThere = Boolean(key) && key !== missing;
  return { isThere, source: isThere ? picture : substitute, onError: () => setMissing(key) };
}
