import { fontResize } from '@/foundation/theme/scaling';

/** The box of a slot's button: "10:30 a.m." with the space around it. */
export const slotWidth = fontResize(88) + 30;
/** The button with the room for its badge. */
export const slotHeight = 56;
