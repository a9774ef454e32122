/*
 * Holds groups of rules that the primitives spread into their own tables, where `styled` runs them
 * in the order of their keys. In `size`, `height-sr` therefore has to follow `h`: with `h` 100 the
 * first rule sets a height scaled by width, and the second replaces it with one scaled by the
 * window's height.
 */
import { pxToPercentHeight } from '@/foundation/theme/scaling';
import { byWidth, plain, type Length } from './styled';

/** Short properties that several primitives share. */

export const offsets = {
  bottom: plain('bottom'),
  left: plain('left'),
  top: plain('top'),
  right: plain('right'),
};

export const flexLayout = {
  'flex-d': plain('flexDirection'),
  'flex-g': plain('flexGrow'),
  'flex-w': plain('flexWrap'),
  'flex-jc': plain('justifyContent'),
  'flex-ai': plain('alignItems'),
  'flex-ac': plain('alignContent'),
};

/**
 * Widths are scaled, colours pass as given. `border-w` and `border-bw` set different styles, so
 * both stay and the side's own value decides for the bottom edge.
 */
export const borders = {
  'border-w': byWidth('borderWidth'),
  'border-tw': byWidth('borderTopWidth'),
  'border-rw': byWidth('borderRightWidth'),
  'border-bw': byWidth('borderBottomWidth'),
  'border-lw': byWidth('borderLeftWidth'),
  'border-c': plain('borderColor'),
  'border-lc': plain('borderLeftColor'),
  'border-rc': plain('borderRightColor'),
  'border-bc': plain('borderBottomColor'),
  'border-tc': plain('borderTopColor'),
};

/** Width and height in proportion; `height-sr` lets the height grow with the window's height. */
export const size = {
  w: byWidth('width'),
  h: byWidth('height'),
  'height-sr': (_: boolean, props?: { h?: Length }) =>
    props?.h ? { height: pxToPercentHeight(props.h) } : {},
};
