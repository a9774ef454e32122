import type { TextInputProps } from 'react-native';
import { applyMask, type Mask } from './mask';

type Masked = Pick<TextInputProps, 'value' | 'onChange'>;

/**
 * Shows a text in its form. A browser moves the cursor to the end whenever a field shows anything else than
 * what was typed. It is to stay behind the digit that was typed or taken out.
 */
export function useMask(value: string, mask: Mask | undefined): Masked {
  if (!mask) return { value };
  return {
    value: applyMask(value, mask),
    onChange({ target }) {
      const field = target as unknown as HTMLInputElement;
      const start = field.value.slice(0, field.selectionStart ?? undefined);
      const before = applyMask(start, mask).length;
      // By then React has written the text.
      queueMicrotask(() => field.setSelectionRange(before, before));
    },
  };
}
