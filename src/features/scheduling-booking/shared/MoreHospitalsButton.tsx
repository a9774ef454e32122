/*
 * Shows one outlined button whose visible text is also its accessibility label. The caller gives
 * the hint, the handler and the test IDs; what a press loads is up to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

interface MoreHospitalsButtonProps {
  accessibilityHint: string;
  onPress: () => void;
  testID: string;
  /**
   * Goes to the text inside, not to the button; it is taken out of the props before the rest are
   * spread.
   */
  textTestID?: string;
}

/** Below a list of hospitals: lists more of them. */
export const MoreHospitalsButton = ({ textTestID, ...others }: MoreHospitalsButtonProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={CommonTexts.VIEW_MORE_HOSPITALS}
    style={styles.button}
    {...others}
  >
    <TextView
      size={15}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.background.stongOrange}
      testID={textTestID}
    >
      {CommonTexts.VIEW_MORE_HOSPITALS}
    </TextView>
  </TouchableView>
);

/**
 * A minimum height, so that the button can grow with larger text.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: Theme.colors.background.orange,
  },
});
