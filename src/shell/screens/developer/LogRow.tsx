/*
 * Draws one pressable card of a log list; the caller supplies both texts and decides what opens on
 * a press.
 */
import { Pressable, StyleSheet } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LogRowProps {
  /**
   * Read out together with `text` as one label, since the whole card is a single button.
   */
  title: string;
  /**
   * No line limit is set here, and the card's height is only a minimum, so it can grow with a long
   * text.
   */
  text: string;
  onPress: () => void;
  testID: string;
}

/** An entry of a log: a line in bold over one that says more. */
export const LogRow = ({ title, text, onPress, testID }: LogRowProps) => (
  <Pressable
    style={styles.card}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`${title} ${text}`}
    accessibilityHint="Tap to see all of it"
    testID={testID}
  >
    <TextView size={14} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
      {title}
    </TextView>
    <TextView size={13}>{text}</TextView>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 56,
    marginHorizontal: 16,
    marginVertical: 6,
    padding: 12,
    gap: 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.gray,
  },
});
