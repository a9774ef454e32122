/*
 * Makes a TextInput whose short properties are turned into styles by the functions in the first
 * table, next to shared defaults and a base look. A caller names only what differs, such as
 * `padding-h` or `color`, and the field keeps the rest.
 */
import { TextInput } from 'react-native';
import { byWidth, plain, styled } from '@/foundation/primitives/styled';
import { fontResize, pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** A bare text field with short style properties. Forms use `LRVTextInput`. */
export const TextInputView = styled(
  TextInput,
  {
    height: plain('height'),
    textAlignVertical: plain('textAlignVertical'),
    'border-w': byWidth('borderWidth'),
    'border-bw': byWidth('borderBottomWidth'),
    'border-c': plain('borderColor'),
    'border-r': byWidth('borderRadius'),
    bg: plain('backgroundColor'),
    color: plain('color'),
    font: plain('fontFamily'),
    'font-size': (size: number) => ({ fontSize: fontResize(size) }),
    'padding-v': byWidth('paddingTop', 'paddingBottom'),
    'padding-t': byWidth('paddingTop'),
    'padding-b': byWidth('paddingBottom'),
    'padding-h': byWidth('paddingRight', 'paddingLeft'),
    'padding-r': byWidth('paddingRight'),
    'padding-l': byWidth('paddingLeft'),
  },
  {
    defaults: {
      allowFontScaling: false,
      spellCheck: false,
      placeholderTextColor: Theme.colors.text.placeholderTextGray,
      selectionColor: Theme.colors.text.black,
    },
    // Padding is set here by axis, while the `padding-` properties set single sides. React Native
    // lets a side win over its axis, so `padding-l` changes the left and the right keeps its base
    // of 15.
    base: () => ({
      borderColor: Theme.colors.text.lightSilver,
      backgroundColor: Theme.colors.background.secondary,
      color: Theme.colors.text.primary,
      fontFamily: Theme.fonts.PoppinsRegular,
      fontSize: fontResize(15),
      paddingVertical: pxToPercent(11),
      paddingHorizontal: pxToPercent(15),
      // The box around a field shows its focus, not the browser.
      outlineStyle: 'solid',
      outlineWidth: 0,
    }),
  },
);
