/*
 * Puts a ContinueButton with a fixed title and some room above it at the end of a sheet; it only
 * reports the press, and closing is left to whoever handles that.
 */
import { StyleSheet, View } from 'react-native';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';

interface DoneButtonProps {
  /**
   * Left out, it gives an enabled button, since `!undefined` is true.
   */
  disabled?: boolean;
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
}

/** Takes the answer of a sheet. */
export const DoneButton = ({ disabled, ...button }: DoneButtonProps) => (
  <View style={styles.bar}>
    <ContinueButton
      title={AddPetTexts.DONE}
      enabled={!disabled}
      accessibilityHint="Tap to close the sheet"
      {...button}
    />
  </View>
);

const styles = StyleSheet.create({ bar: { marginTop: 24 } });
