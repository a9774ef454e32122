import type { Mask } from './mask';

type KeepCursor = (change: { target: unknown }, mask: Mask) => void;

/** Phones leave the cursor where it is when a text is put into its form. */
export const keepCursor: KeepCursor = () => undefined;
