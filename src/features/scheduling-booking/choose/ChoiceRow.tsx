/*
 * Draws one choice as a bordered row with an optional picture, a text and a check mark. The row
 * keeps no state: the parent says whether it is selected and must change that itself when a press
 * is reported.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface ChoiceRowProps {
  text: string;
  isSelected: boolean;
  picture?: ImageSourcePropType;
  /**
   * Has an effect only together with a picture, since the image is left out without one.
   */
  pictureTestID?: string;
  /**
   * By default the text and the state, such as "Cat not selected". A label given by the caller
   * replaces both, and then only aria-checked tells the state.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Called on each press, also when the row is already selected.
   */
  onPress: () => void;
}

/** One of several choices of a sheet, of which one can be taken. */
export const ChoiceRow = ({
  text,
  isSelected,
  picture,
  pictureTestID,
  accessibilityLabel = `${text} ${isSelected ? 'selected' : 'not selected'}`,
  accessibilityHint = 'Tap to select',
  onPress,
}: ChoiceRowProps) => (
  <TouchableView
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    testID="test"
    style={[styles.row, isSelected && styles.selected]}
    onPress={onPress}
  >
    {picture && (
      <ImageView
        source={picture}
        accessibilityLabel="Doctor Icon"
        testID={pictureTestID}
        style={styles.picture}
      />
    )}
    <TextView
      size={15}
      font={Theme.fonts.PoppinsMedium}
      color={isSelected ? Theme.colors.text.newBlue : Theme.colors.text.secondary}
      style={styles.text}
    >
      {text}
    </TextView>
    <Icon
      source={isSelected ? IconAssets.circular_check : IconAssets.circular_unCheck}
      size={24}
      testID="checked_icon-icn"
    />
  </TouchableView>
);

/**
 * Taken out of the theme here because the styles below read them as soon as the module loads.
 */
const { background, common } = Theme.colors;

/**
 * The minimum height lets a long text grow the row. The selected style comes later in the array
 * and so overrides the border and background colours of the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: common.shadowGrayBorder,
    backgroundColor: background.secondary,
  },
  selected: { borderColor: common.borderBlue, backgroundColor: background.aliceBlue },
  picture: {
    width: 40,
    height: 40,
    flexGrow: 0,
    borderRadius: 12,
    backgroundColor: common.shadowBlue,
  },
  text: { flex: 1 },
});
