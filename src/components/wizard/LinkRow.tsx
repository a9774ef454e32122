/*
 * Lays out a pressable line of an optional icon, a text and, for links, an arrow. The role decides
 * more than what a screen reader says: a button gets neither the arrow nor the default hint.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LinkRowProps {
  /** "button" for a row that opens a page of the app. */
  role?: 'link' | 'button';
  text: string;
  textTestID?: string;
  /** In front of the text. */
  icon?: ImageSourcePropType;
  iconTestID?: string;
  /** Behind the text. */
  arrow?: ImageSourcePropType;
  /**
   * Without effect for the role "button", as no arrow is drawn there.
   */
  arrowTestID?: string;
  /**
   * Left out, the visible text is read. Both images are hidden from screen readers, so their
   * meaning has to be in the text or here.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onPress: () => void;
  testID: string;
}

/** A line that leads out of the wizard. */
export const LinkRow = ({
  role = 'link',
  text,
  textTestID,
  icon,
  iconTestID,
  arrow = IconAssets.ic_rightForward,
  arrowTestID,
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
    {icon && (
      <ImageView
        source={icon}
        resizeMode="contain"
        accessible={false}
        testID={iconTestID}
        style={styles.icon}
      />
    )}
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
      flex-s={1}
      testID={textTestID}
    >
      {text}
    </TextView>
    {role === 'link' && (
      <ImageView
        source={arrow}
        resizeMode="contain"
        accessible={false}
        testID={arrowTestID}
        style={styles.arrow}
      />
    )}
  </TouchableView>
);

/**
 * Neither image may shrink, so a long text has to give way instead. The row stays at least 44
 * high, although its images measure only 26 and 18.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  icon: { width: 26, height: 26, flexGrow: 0, flexShrink: 0 },
  arrow: { width: 18, height: 18, flexGrow: 0, flexShrink: 0 },
});
