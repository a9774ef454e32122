import { pxToPercent } from '@/foundation/theme/scaling';

/** The box of a slot's button, with the space behind it and the room for its badge. */
export const slotWidth = pxToPercent(106);
export const slotHeight = pxToPercent(58);
