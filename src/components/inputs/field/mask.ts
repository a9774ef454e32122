import { plainDigits } from '@/foundation/rules/digits';

/** The form of a text, slot by slot: a pattern for one character, or a character that stands there. */
export type Mask = readonly (RegExp | string)[];

const digit = /\d/;

/** 555-555-0123. No area code begins with 0 or 1, so the country's code is left out. */
export const phoneMask: Mask = [
  ...[/[2-9]/, digit, digit, '-'],
  ...[digit, digit, digit, '-'],
  ...[digit, digit, digit, digit],
];

/** Puts a text into its form. What fits no slot is dropped, what is still to come stays open. */
export function applyMask(text: string, mask: Mask): string {
  const rest = [...plainDigits(text)];
  let masked = '';
  let between = '';
  for (const slot of mask) {
    if (typeof slot === 'string') {
      between += slot;
      continue;
    }
    const next = rest.findIndex((character) => slot.test(character));
    if (next < 0) break;
    masked += between + rest[next];
    between = '';
    rest.splice(0, next + 1);
  }
  return masked;
}
