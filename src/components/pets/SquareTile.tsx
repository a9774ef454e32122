/*
 * Draws a large button with a picture above its title and a border that shows whether it is
 * chosen. The tile holds no state: the caller passes `isChosen` and changes it in answer to
 * `onPress`. Props that aren't taken out by name go to the touchable as they are.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface SquareTileProps {
  title: string;
  icon: ImageSourcePropType;
  /**
   * Replaces both default colours, so with it the border no longer changes when the tile is
   * chosen.
   */
  borderColor?: string;
  /** For tiles of which one stays chosen. */
  isChosen?: boolean;
  /**
   * Falls back to the title.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  /**
   * Goes to the picture; `testID` goes to the button around it.
   */
  iconTestID: string;
  onPress: () => void;
}

/** A picture as the answer to a question that has two. */
export const SquareTile = ({
  title,
  icon,
  isChosen,
  borderColor = isChosen ? Theme.colors.background.darkOrange : Theme.colors.common.shadowOrange,
  accessibilityLabel = title,
  iconTestID,
  ...touchable
}: SquareTileProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ selected: isChosen }}
    aria-pressed={isChosen}
    activeOpacity={0.6}
    {...touchable}
    style={[styles.tile, { borderColor }]}
  >
    <ImageView
      source={icon}
      accessible={false}
      resizeMode="contain"
      w={52}
      h={52}
      testID={iconTestID}
    />
    <TextView
      font={Theme.fonts.PoppinsBold}
      size={18}
      align="center"
      color={Theme.colors.text.secondary}
    >
      {title}
    </TextView>
  </TouchableView>
);

/**
 * The width is fixed but the height is only a minimum, so a long title makes the tile higher.
 */
const styles = StyleSheet.create({
  tile: {
    width: pxToPercent(145),
    minHeight: pxToPercent(145),
    alignItems: 'center',
    justifyContent: 'center',
    gap: pxToPercent(5),
    padding: pxToPercent(8),
    borderWidth: 4,
    borderRadius: pxToPercent(10),
  },
});
