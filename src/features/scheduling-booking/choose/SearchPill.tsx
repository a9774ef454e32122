import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface SearchPillProps {
  text: string;
  /** Nothing is chosen yet. */
  isPlaceholder?: boolean;
  /** The place or day that is shown can't be changed. */
  isFixed?: boolean;
  disabled?: boolean;
  icon: ImageSourcePropType;
  iconTestID: string;
  accessibilityHint: string;
  testID: string;
  onPress: () => void;
}

/** Shows the place or the day that a search goes by. A tap leads to where that is changed. */
export const SearchPill = ({
  text,
  isPlaceholder,
  isFixed,
  disabled,
  icon,
  iconTestID,
  ...others
}: SearchPillProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={text}
    disabled={isFixed || disabled}
    style={[styles.pill, isFixed && styles.fixed]}
    {...others}
  >
    <TextView
      size={15}
      color={isPlaceholder || isFixed ? colors.placeholderTextGray : colors.secondary}
      numberOfLines={1}
      style={styles.text}
    >
      {text}
    </TextView>
    <Icon source={icon} size={22} accessible={false} testID={iconTestID} />
  </TouchableView>
);

const colors = Theme.colors.text;

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors.inputBoxBorderGray,
    backgroundColor: Theme.colors.background.secondary,
  },
  fixed: { backgroundColor: colors.disabledSearchBarGray },
  text: { flex: 1 },
});
