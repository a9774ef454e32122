import { useState } from 'react';
import { Pressable, type PressableProps } from 'react-native';

const SECOND_TAP = 400;

/** What surrounds an open sheet, and closes it; the second tap of the one that opened it doesn't. */
export function Backdrop({ onPress, ...area }: PressableProps & { onPress: () => void }) {
  const [openedAt] = useState(() => Date.now());
  return <Pressable {...area} onPress={() => Date.now() - openedAt > SECOND_TAP && onPress()} />;
}
