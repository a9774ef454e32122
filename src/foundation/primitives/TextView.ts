/*
 * Makes the text primitive from a table of rules laid over a base style. Font size and line height
 * go through `fontResize`, while paddings, letter spacing and widths follow the window's width. A
 * given `size` of 16 thus replaces the base's 12.
 */
import { Text } from 'react-native';
import { fontResize, pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { offsets } from './box';
import { byWidth, plain, styled, type Length } from './styled';

/**
 * `bottom` isn't taken over, so it would reach `Text` as an ordinary property and set no style.
 */
const { top, left, right } = offsets;

/** A text. Its size comes from the window alone, never from the system's own font scaling. */
export const TextView = styled(
  Text,
  {
    width: (width: Length) => ({ width: pxToPercent(width) }),
    align: plain('textAlign'),
    font: plain('fontFamily'),
    size: (size: number) => ({ fontSize: fontResize(size) }),
    color: plain('color'),
    'text-dl': plain('textDecorationLine'),
    'max-width': byWidth('maxWidth'),
    'flex-g': plain('flexGrow'),
    'flex-s': plain('flexShrink'),
    'letter-sp': byWidth('letterSpacing'),
    'line-h': (lineHeight: number) => ({ lineHeight: fontResize(lineHeight) }),
    position: plain('position'),
    top,
    left,
    right,
    fontWeight: plain('fontWeight'),
    padding: byWidth('padding'),
    'padding-l': byWidth('paddingLeft'),
    'padding-t': byWidth('paddingTop'),
    'padding-b': byWidth('paddingBottom'),
  },
  {
    defaults: { allowFontScaling: false },
    // This must return a new object at each call: `styled` writes the rules' values into it, and a
    // shared one would carry them over to other texts.
    base: () => ({
      width: 'auto',
      textAlign: 'left',
      fontFamily: Theme.fonts.PoppinsRegular,
      fontSize: fontResize(12),
      color: Theme.colors.text.primary,
    }),
  },
);
