import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface ActionBarProps {
  look: keyof typeof looks;
  title: string;
  icon: ImageSourcePropType;
  accessibilityLabel: string;
  accessibilityHint: string;
  iconLabel?: string;
  iconHint: string;
  iconTestID: string;
  onPress: () => void;
}

/** A wide bar that leads out of the app: to the dialler or to the maps. */
export const ActionBar = ({
  look,
  title,
  icon,
  accessibilityLabel,
  accessibilityHint,
  iconLabel = accessibilityLabel,
  iconHint,
  iconTestID,
  onPress,
}: ActionBarProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    testID="location/details/openmap-btn"
    style={[styles.bar, { backgroundColor: looks[look].background }]}
    onPress={onPress}
  >
    <TextView size={16} font={Theme.fonts.PoppinsBold} color={looks[look].color} flex-s={1}>
      {title}
    </TextView>
    <Icon
      source={icon}
      size={24}
      tintColor={looks[look].color}
      accessibilityLabel={iconLabel}
      accessibilityHint={iconHint}
      testID={tID(iconTestID)}
    />
  </TouchableView>
);

const { background, common, text } = Theme.colors;

const looks = {
  orange: { background: background.deepOrange, color: text.white },
  lightOrange: { background: common.shadowOrange, color: background.stongOrange },
  lightBlue: { background: common.shadowBlue, color: text.newBlue },
};

const styles = StyleSheet.create({
  bar: {
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    borderRadius: 16,
  },
});
