import type { ComponentProps } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { Icon } from './Icon';

interface SectionTitleProps extends ComponentProps<typeof TextView> {
  /** Before the title. */
  icon?: ImageSourcePropType;
  iconTestID?: string;
}

/** For a heading that isn't a plain text, such as one to copy. */
export const sectionTitleLook = {
  size: 18,
  font: Theme.fonts.PoppinsBold,
  color: Theme.colors.text.secondary,
  accessibilityRole: 'header',
} as const;

/** Heads a part of a page. */
export function SectionTitle({ icon, iconTestID, ...text }: SectionTitleProps) {
  const title = <TextView flex-s={1} {...sectionTitleLook} {...text} />;
  if (!icon) return title;
  return (
    <View style={styles.row}>
      <Icon source={icon} size={24} accessible={false} testID={iconTestID} />
      {title}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
