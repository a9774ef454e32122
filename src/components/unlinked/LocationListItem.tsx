/*
 * Draws a row of an icon and a title in one of two looks: a place that can be pressed, or a
 * heading above such places. `isUsedAsHeader` decides both things at once, the entry taken from
 * `looks` and whether the row is disabled.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LocationListItemProps {
  title: string;
  /**
   * A map pin unless given, for headings too. It is tinted with the colour of the look.
   */
  icon?: ImageSourcePropType;
  /** Names the rows below it and takes no taps. */
  isUsedAsHeader?: boolean;
  /**
   * Not called for a heading, because the touchable is disabled then.
   */
  onItemPress?: () => void;
  /**
   * Base of the inner ids: `place/0` gives `place/0/touchable` and `place/0/title`.
   */
  testID: string;
}

/** A place to choose. */
export function LocationListItem({
  title,
  icon = IconAssets.map_Pin,
  isUsedAsHeader = false,
  onItemPress,
  testID,
}: LocationListItemProps) {
  const look = isUsedAsHeader ? looks.header : looks.place;
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`Select ${title}`}
      accessibilityHint={`Tap here to select ${title}`}
      disabled={isUsedAsHeader}
      testID={`${testID}/touchable`}
      style={[styles.row, { gap: look.gap }]}
      onPress={onItemPress}
    >
      <Icon
        source={icon}
        size={look.icon}
        tintColor={look.tint}
        accessibilityLabel="Search item icon"
        accessibilityHint="This is the icon of searched item"
        testID={tID(`${testID}-search-item-icon`)}
      />
      <TextView
        size={look.size}
        font={look.font}
        color={look.color}
        flex-s={1}
        testID={`${testID}/title`}
      >
        {title}
      </TextView>
    </TouchableView>
  );
}

/**
 * Read while `looks` is being built, so it has to stand above it.
 */
const { common, text } = Theme.colors;

/**
 * Both entries need the same keys, since the row reads them without knowing which one it got.
 * `icon` and `size` are the sizes of the icon and the title.
 */
const looks = {
  header: {
    icon: 13,
    tint: common.blue,
    gap: 6,
    size: 14,
    color: common.blue,
    font: Theme.fonts.PoppinsMedium,
  },
  place: {
    icon: 22,
    tint: text.darkGray,
    gap: 15,
    size: 15,
    color: text.primary,
    font: Theme.fonts.PoppinsRegular,
  },
};

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
});
