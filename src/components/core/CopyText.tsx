import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Toast from 'react-native-toast-message';
import { TextView } from '@/foundation/primitives';
import { copyText } from '@/platform/clipboard';
import { useAppSelector } from '@/store';

interface CopyTextProps extends Omit<ComponentProps<typeof TextView>, 'children' | 'onLongPress'> {
  children?: string | null;
  /** What is copied, when that differs from what is shown. */
  copied?: string;
}

/** A text that a client copies with a long press; guests copy nothing. */
export function CopyText({ children, copied = children ?? '', onPress, ...text }: CopyTextProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);

  const copy = async () => {
    if (!isClient || !copied) return;
    await copyText(copied);
    Toast.show({ type: 'lrvToast', text1: 'Text copied to clip board', visibilityTime: 3000 });
  };

  // In a browser only a box around the text notices a long press.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.box}
      onPress={onPress}
      onLongPress={copy}
    >
      <TextView {...text}>{children}</TextView>
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1, cursor: 'auto' } });
