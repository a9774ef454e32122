import { useState } from 'react';
import { Pressable, type PressableProps } from 'react-native';

const SECOND_TAP = 400;

/** What surrounds an open sheet. A tap closes the sheet, unless it is half of the double tap that opened it. */
export function Backdrop({ onPress, ...area }: PressableProps & { onPress: () => void }) {
  const [openedAt] = useState(() => Date.now());
  return <Pressable {...area} onPress={() => Date.now() - openedAt > SECOND_TAP && onPress()} />;
}
