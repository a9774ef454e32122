/*
 * Stacks an optional header row and the children with even gaps. The action belongs to the header,
 * so it is drawn only when there is a title. The remaining view props are spread after the
 * section's own style, so a `style` from the caller replaces that style whole, line and padding
 * included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';
import { SectionTitle } from './SectionTitle';

interface SectionProps extends ViewProps {
  title?: string;
  titleTestID?: string;
  /** Begins the page, without a line. */
  isFirst?: boolean;
  /** At the title's end. */
  action?: ReactNode;
}

/** A part of the page below a line. */
export const Section = ({
  title,
  titleTestID,
  isFirst,
  action,
  children,
  ...box
}: SectionProps) => (
  <View style={[styles.section, isFirst && styles.first]} {...box}>
    {title && (
      <View style={styles.header}>
        <SectionTitle testID={titleTestID}>{title}</SectionTitle>
        {action}
      </View>
    )}
    {children}
  </View>
);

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
