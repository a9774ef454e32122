import { applyMask, type Mask } from './mask';

/**
 * A browser moves the cursor to the end whenever a field shows anything else than what was typed. It is
 * to stay behind the digit that was typed or taken out.
 */
export function keepCursor({ target }: { target: unknown }, mask: Mask) {
  const field = target as HTMLInputElement;
  const before = applyMask(field.value.slice(0, field.selectionStart ?? undefined), mask).length;
  // By then React has written the text.
  queueMicrotask(() => field.setSelectionRange(before, before));
}
