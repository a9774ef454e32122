/*
 * Puts a field's label and a pressable help text at opposite ends of one row.
 */
import { StyleSheet, View } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface FieldLabelProps {
  label: string;
  /**
   * `text` is shown and also read out in the hint, so "Help" gives "Tap for Help". `testID` goes
   * through `tID` here, so callers pass it plain.
   */
  help: { text: string; label: string; testID: string; onPress: () => void };
}

/** The name of a field, and help for who has forgotten what belongs into it. */
export const FieldLabel = ({ label, help }: FieldLabelProps) => (
  <View style={styles.row}>
    <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
      {label}
    </TextView>
    <TouchableView
      style={styles.help}
      accessibilityRole="button"
      accessibilityLabel={help.label}
      accessibilityHint={`Tap for ${help.text}`}
      testID={tID(help.testID)}
      onPress={help.onPress}
    >
      <TextView size={14} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.newBlue}>
        {help.text}
      </TextView>
    </TouchableView>
  </View>
);

/**
 * If label and help don't fit side by side, as with large fonts, the help wraps below instead of
 * being squeezed.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  help: { minHeight: 44, justifyContent: 'center' },
});
