/*
 * Lays out one part of a page: an optional header row with the title and an action, then the
 * children, evenly spaced. A line on top parts it from what stands above, and `isFirst` drops both
 * the line and the padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface SectionProps {
  /**
   * Without a title the whole header is left out, and `action` with it.
   */
  title?: string;
  titleTestID?: string;
  /** Begins the page, without a line. */
  isFirst?: boolean;
  /** At the title's end. */
  action?: ReactNode;
  children: ReactNode;
}

/** A part of the page below a line. */
export const Section = ({ title, titleTestID, isFirst, action, children }: SectionProps) => (
  <View style={[styles.section, isFirst && styles.first]}>
    {title && (
      <View style={styles.header}>
        <TextView
          size={18}
          flex-s={1}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.secondary}
          accessibilityRole="header"
          testID={titleTestID}
        >
          {title}
        </TextView>
        {action}
      </View>
    )}
    {children}
  </View>
);

/**
 * `first` follows `section` in the style array, so its zeros win over the padding and border
 * there.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  first: { paddingTop: 0, borderTopWidth: 0 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
