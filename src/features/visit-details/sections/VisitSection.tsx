import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { CopyText } from '@/components/core/CopyText';
import { Theme } from '@/foundation/theme/Theme';

interface VisitSectionProps {
  title: string;
  spokenTitle?: string;
  /** There is nothing of this kind. */
  isEmpty?: boolean;
  /** What a screen reader says then. */
  spokenNone?: string;
  testID: string;
  children?: ReactNode;
}

/** One kind of what a visit left behind: its title, and what there is. */
export const VisitSection = ({
  title,
  spokenTitle,
  isEmpty,
  spokenNone = `${title}. None available.`,
  testID,
  children,
}: VisitSectionProps) => (
  <SectionBox testID={`${testID}-sub1`}>
    <CopyText
      {...heading}
      accessibilityRole="header"
      accessibilityLabel={spokenTitle}
      testID={`${testID}-header_title`}
    >
      {title}
    </CopyText>
    {isEmpty ? (
      <CopyText
        size={14}
        color={Theme.colors.text.darkGray}
        accessibilityLabel={spokenNone}
        testID={`${testID}-header_title_sub`}
      >
        None available
      </CopyText>
    ) : (
      children
    )}
  </SectionBox>
);

/** A line parts it from what stands above. */
export const SectionBox = (props: ViewProps) => <View style={styles.section} {...props} />;

/** Of a section's title. */
export const heading = {
  size: 17,
  font: Theme.fonts.PoppinsBold,
  color: Theme.colors.text.secondary,
} as const;

const styles = StyleSheet.create({
  section: {
    gap: 8,
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
});
