/*
 * Draws one text with three spaces put before it as the indent, so a line break inside `text`
 * starts a line without one.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LRVParagraphProps {
  text: string;
  /**
   * Comes after the paragraph's own style, so its values win.
   */
  style?: StyleProp<TextStyle>;
}

/** A paragraph with its first line indented. */
export const LRVParagraph = ({ text, style }: LRVParagraphProps) => (
  <TextView style={[styles.paragraph, style]}>{`   ${text}`}</TextView>
);

const styles = StyleSheet.create({
  paragraph: {
    margin: 10,
    fontFamily: Theme.fonts.PoppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    color: Theme.colors.text.black,
  },
});
