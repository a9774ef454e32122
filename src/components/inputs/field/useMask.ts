import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { applyMask, type Mask } from './mask';

type Masked = Pick<TextInputProps, 'value' | 'onChange' | 'onEndEditing'>;

/**
 * Shows a text in its form. When that is written anew, a phone's cursor ends up beside another digit: a
 * text that is changed before its end stays as it is typed until the field is left.
 */
export function useMask(value: string, mask: Mask | undefined): Masked {
  const [typed, setTyped] = useState<string>();
  if (!mask) return { value };

  const masked = applyMask(value, mask);
  const isAsTyped = typed !== undefined && applyMask(typed, mask) === masked;
  return {
    value: isAsTyped ? typed : masked,
    onChange({ nativeEvent: { text } }) {
      const isAtEnd = text.startsWith(masked) || masked.startsWith(text);
      setTyped(!text || (isAtEnd && !isAsTyped) ? undefined : text);
    },
    onEndEditing: () => setTyped(undefined),
  };
}
