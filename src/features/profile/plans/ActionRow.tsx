/*
 * Draws a pressable card with an icon, a title that fills the free width, and a second icon at the
 * end. The props it doesn't name go straight to the touchable, so a caller brings its own onPress
 * and hints. Their place in the order of props decides who wins: a caller may replace the role,
 * label and test id, but not the row's style.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * Leaves out children and style, as the row sets both itself.
 */
interface ActionRowProps extends Omit<ComponentProps<typeof TouchableView>, 'children' | 'style'> {
  icon: ImageSourcePropType;
  title: string;
  endIcon: ImageSourcePropType;
}

/** A row of the list of pets that does something, such as showing the archived ones. */
export const ActionRow = ({ icon, title, endIcon, ...button }: ActionRowProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={title}
    testID={tID('home/archived-btn')}
    {...button}
    style={styles.row}
  >
    <Icon source={icon} size={28} accessible={false} />
    <TextView
      size={15}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      style={styles.title}
    >
      {title}
    </TextView>
    <Icon source={endIcon} size={20} accessible={false} />
  </TouchableView>
);

const styles = StyleSheet.create({
  row: {
    ...cardFrame,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    marginBottom: 8,
  },
  title: { flex: 1 },
});
