/*
 * Draws a pressable row of an optional icon, a text and, for a link, an arrow. The role sets the
 * defaults: a link gets the arrow and the hint "Link", a button gets neither.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LinkRowProps {
  /** A button stays in the app's flow. */
  role?: 'link' | 'button';
  text: string;
  /**
   * For the text alone; `testID` below belongs to the whole row.
   */
  textTestID?: string;
  /** In front of the text. */
  icon?: ImageSourcePropType;
  /** Behind the text. */
  arrow?: ImageSourcePropType;
  /**
   * Falls back to the visible text.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onPress: () => void;
  /**
   * Also the base for the ids of the pictures: "row" gives "row/icon" and "row/arrow".
   */
  testID: string;
}

/** A line that leads out of the wizard. */
export const LinkRow = ({
  role = 'link',
  text,
  textTestID,
  icon,
  arrow = IconAssets.ic_rightForward,
  accessibilityLabel = text,
  accessibilityHint = role === 'link' ? 'Link' : undefined,
  onPress,
  testID,
}: LinkRowProps) => (
  <TouchableView
    accessibilityRole={role}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    onPress={onPress}
    testID={testID}
    style={styles.row}
  >
    {icon && <LRVIcons iconName={icon} w={24} h={24} testID={`${testID}/icon`} />}
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
      flex-s={1}
      testID={textTestID}
    >
      {text}
    </TextView>
    {role === 'link' && <LRVIcons iconName={arrow} w={16} h={16} testID={`${testID}/arrow`} />}
  </TouchableView>
);

/**
 * The minimum height keeps the row easy to tap even though its text is only 15 high.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
