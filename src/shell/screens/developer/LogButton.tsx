/*
 * Draws a small text button whose title doubles as its accessibility label, while what a press
 * does is left to the caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LogButtonProps {
  title: string;
  hint: string;
  onPress: () => void;
  testID: string;
}

/** "Clear" and "Close" of the logs. */
export const LogButton = ({ title, hint, onPress, testID }: LogButtonProps) => (
  <Pressable
    style={styles.button}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={title}
    accessibilityHint={hint}
    testID={testID}
  >
    <TextView size={14} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.darkRed}>
      {title}
    </TextView>
  </Pressable>
);

/**
 * The width may grow with the title but doesn't fall below 44, so a short title still leaves a
 * full-sized touch target.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
    alignSelf: 'flex-end',
  },
});
