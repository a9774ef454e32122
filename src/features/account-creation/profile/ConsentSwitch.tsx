/*
 * Draws a whole row, title and toggle picture, as one pressable button. It holds no state: the
 * caller passes isOn and changes it in onPress, and until that happens the picture and the spoken
 * state stay as they are.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface ConsentSwitchProps {
  title: string;
  /**
   * Passed through tID here, like testID below, so callers give the plain ID.
   */
  titleTestID: string;
  isOn: boolean;
  /** What it is about; the state is said after it. */
  spokenTitle: string;
  /**
   * Read out after the label, which is built from spokenTitle and the state, such as "Phone
   * preference enabled Switch". The picture is kept from screen readers because that label already
   * tells the state.
   */
  accessibilityHint: string;
  testID: string;
  onPress: () => void;
}

/** A way to be reached, to be switched on. */
export const ConsentSwitch = ({
  title,
  titleTestID,
  isOn,
  spokenTitle,
  accessibilityHint,
  testID,
  onPress,
}: ConsentSwitchProps) => (
  <TouchableView
    style={styles.row}
    accessibilityRole="button"
    accessibilityLabel={`${spokenTitle} ${isOn ? 'enabled' : 'disabled'} Switch`}
    accessibilityHint={accessibilityHint}
    aria-pressed={isOn}
    testID={tID(testID)}
    onPress={onPress}
  >
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      flex-s={1}
      testID={tID(titleTestID)}
    >
      {title}
    </TextView>
    <ImageView
      source={isOn ? IconAssets.checkedToggle : IconAssets.unCheckedToggle}
      resizeMode="contain"
      accessible={false}
      style={styles.toggle}
    />
  </TouchableView>
);

/**
 * The row keeps a height of at least 48, which leaves room to press around the toggle's 32.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
  },
  toggle: { width: 56, height: 32, flexGrow: 0 },
});
