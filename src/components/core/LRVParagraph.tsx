/*
 * Shows a text whose indent is three spaces put before it, so after a line break inside `text` no
 * further indent follows.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';

interface LRVParagraphProps {
  text: string;
  /**
   * Comes after the paragraph's own style and wins over it.
   */
  style?: StyleProp<TextStyle>;
}

/** A paragraph with its first line indented. */
export const LRVParagraph = ({ text, style }: LRVParagraphProps) => (
  <Text allowFontScaling={false} style={[styles.paragraph, style]}>
    {`   ${text}`}
  </Text>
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
