/*
 * Supplies the button that stands among the pets in a strip, and the measures that such tiles
 * share. PetStrip works out scroll positions from STRIP_TILE, so a tile of another width would
 * make it scroll to the wrong place.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface StripTileProps {
  icon: ImageSourcePropType;
  title: string;
  /**
   * What a screen reader says in place of the title, which is the default.
   */
  accessibilityLabel?: string;
  accessibilityHint: string;
  'aria-expanded'?: boolean;
  testID: string;
  onPress: () => void;
}

/** A button in a strip of pets. */
export const StripTile = ({
  icon,
  title,
  accessibilityLabel = title,
  ...button
}: StripTileProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    activeOpacity={0.6}
    {...button}
    style={styles.tile}
  >
    <Icon source={icon} size={40} accessible={false} />
    <TextView
      size={15}
      align="center"
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
    >
      {title}
    </TextView>
  </TouchableView>
);

/** Width and least height of all that stands in the strip. */
export const STRIP_TILE = pxToPercent(130);

/** A picture above its words. */
export const stripTile = {
  width: STRIP_TILE,
  minHeight: STRIP_TILE,
  padding: 8,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  borderRadius: 16,
} as const;

/**
 * The border counts towards the width: if the tile were 130 wide, 130 - 2 * (3 + 8) = 108 would be
 * left for the words.
 */
const styles = StyleSheet.create({
  tile: { ...stripTile, borderWidth: 3, borderColor: Theme.colors.common.shadowBlue },
});
