import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { useCopyText } from './useCopyText';

interface CopyTextProps extends Omit<ComponentProps<typeof TextView>, 'children' | 'onLongPress'> {
  children?: string | null;
  /** What is copied, when that differs from what is shown. */
  copied?: string;
}

/** A text that a client copies with a long press; guests copy nothing. */
export function CopyText({ children, copied = children ?? '', onPress, ...text }: CopyTextProps) {
  const copy = useCopyText();

  // In a browser only a box around the text notices a long press.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.box}
      onPress={onPress}
      onLongPress={() => copy(copied)}
    >
      <TextView {...text}>{children}</TextView>
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1, cursor: 'auto' } });
